import type { FilterValue } from '@/hooks'
import { getSelectedFilterName } from '@/hooks'

/** What a chip says of its sheet's one chosen option. */
export const getChosenTitle = (chosen: FilterValue[], options: { title: string; value: FilterValue }[]) =>
  getSelectedFilterName(chosen, Object.fromEntries(options.map(({ value, title }) => [value, title])))
