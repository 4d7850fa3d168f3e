export type { FilterChoice, FilterValue } from './filterValues'
export { getChoiceName, getNormalizeValue, getSelectedFilterName, hasSelectedFilters } from './filterValues'
export type { HoldingFilterValues, HoldingFiltration, HoldingSubject } from './useHoldingFiltration'
export { useHoldingFiltration } from './useHoldingFiltration'
