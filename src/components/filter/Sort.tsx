import type { ChipProps } from './Chip'
import { Chip } from './Chip'
import { useSortStyles } from './chipStyles'

const directions = { ASC: 'asc', DESC: 'desc' } as const

/** Shows the order of a list, and opens its sheet. */
export const Sort = ({ value, ...rest }: ChipProps & { value?: 'ASC' | 'DESC' }) => (
  <Chip
    kind="sort"
    looks={useSortStyles()}
    isSelected={Boolean(value)}
    direction={value && directions[value]}
    {...rest}
  />
)
