export type { FilterValue } from './filterValues'
export { getChoiceName, getSelectedFilterName, hasSelectedFilters } from './filterValues'
export type { HoldingFilterValues, HoldingFiltration, HoldingSubject } from './useHoldingFiltration'
export { useHoldingFiltration } from './useHoldingFiltration'
