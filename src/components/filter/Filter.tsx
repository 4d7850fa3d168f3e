import type { ReactNode } from 'react'
import type { ChipProps } from './Chip'
import { Chip } from './Chip'
import { useFilterStyles } from './chipStyles'

type FilterProps = ChipProps & { isSelected?: boolean; leftPart?: ReactNode }

/** Shows what a filter has chosen, and opens its sheet. */
export const Filter = ({ isSelected = false, ...rest }: FilterProps) => (
  <Chip kind="filter" looks={useFilterStyles()} isSelected={isSelected} {...rest} />
)
