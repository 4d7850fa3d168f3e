/*
 * Keeps the chosen report type and year, and derives from the stored reports what can be chosen.
 * The options come from all stored reports rather than the filtered ones, so a choice in one sheet
 * doesn't shrink the other.
 */
import { useState } from 'react'
import { hasSelectedFilters, useAppSelector } from '@/hooks'
import { getReports } from '@/store'
import { getChosenTitle } from '../../getChosenTitle'

/**
 * An empty list means that the filter is off.
 */
export type FiltersState = { type: string[]; date: number[] }

/**
 * Keeps the first option of each value, in the given order: the years 2025, 2024, 2025 become
 * 2025, 2024. If reports of one type differ in `type_title`, the first title is the one shown.
 */
const keepFirst = <Option extends { value: unknown }>(options: Option[]) =>
  options.filter(({ value }, index) => options.findIndex((other) => other.value === value) === index)

/** Offers the types and years that the client's reports have. */
export const useFilters = () => {
  const reports = useAppSelector(getReports)
  const [filtersState, setFiltersState] = useState<FiltersState>({ type: [], date: [] })

  const typeOptions = keepFirst(reports.map(({ type, type_title }) => ({ title: type_title, value: type })))
  // Older documents may lack their year.
  const dateOptions = keepFirst(
    reports.flatMap(({ year }) => (year ? [{ title: String(year), value: year }] : [])),
  )

  // Replaces the whole list of one key and leaves the other key alone.
  const choose = <Key extends keyof FiltersState>(key: Key, values: FiltersState[Key]) =>
    setFiltersState((state) => ({ ...state, [key]: values }))

  return {
    filtersState,
    isFilterEnabled: hasSelectedFilters(filtersState),
    filters: [
      { key: 'type', name: 'Any report type', selectedName: getChosenTitle(filtersState.type, typeOptions) },
      { key: 'date', name: 'All time', selectedName: getChosenTitle(filtersState.date, dateOptions) },
    ] as const,
    typeOptions,
    dateOptions,
    // Takes the key first and returns the handler for a sheet, so `key` and `values` are checked
    // against each other by type.
    handleFilterSelect:
      <Key extends keyof FiltersState>(key: Key) =>
      (values: FiltersState[Key]) =>
        choose(key, values),
    handleFilterReset: (key: keyof FiltersState) => () => choose(key, []),
  }
}
