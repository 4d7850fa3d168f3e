import type { FilterValue } from '@/hooks'

/** The `compare` of an option that stands for any value. */
export const isAnyChosen = (selection: FilterValue[]) => selection.length === 0 || selection.includes(null)
