import { useState } from 'react'
import type { Equity, Slice } from '@/api'
import type { RootState } from '@/store'
import {
  getPortfolioHoldingsAnalytics,
  getPortfolioRegionsAnalytics,
  getPortfolioSectorsAnalytics,
  getPresetHoldingsAnalytics,
  getPresetRegionsAnalytics,
  getPresetSectorsAnalytics,
  getSecurityHoldingsAnalytics,
  getSecurityRegionsAnalytics,
  getSecuritySectorsAnalytics,
} from '@/store'
import { useAppSelector } from '../io/useAppSelector'
import type { FilterChoice } from './filterValues'
import { getChoiceName, getNormalizeValue, hasSelectedFilters } from './filterValues'

type FilterKey = 'region' | 'sector'
type Filters = Partial<Record<FilterKey, FilterChoice<number>>>

export type HoldingFilterValues = Filters & { searchQuery?: string }

/** Whose holdings: a portfolio without an id is the whole account. */
export type HoldingSubject =
  | { type: 'portfolio'; analyticSubjectId?: number }
  | { type: 'preset' | 'security'; analyticSubjectId: number }

type Selector<Value> = (state: RootState, id: number) => Value

const selectors: Record<HoldingSubject['type'], [Selector<Equity[]>, Selector<Slice[]>, Selector<Slice[]>]> =
  {
    portfolio: [getPortfolioHoldingsAnalytics, getPortfolioRegionsAnalytics, getPortfolioSectorsAnalytics],
    preset: [getPresetHoldingsAnalytics, getPresetRegionsAnalytics, getPresetSectorsAnalytics],
    security: [getSecurityHoldingsAnalytics, getSecurityRegionsAnalytics, getSecuritySectorsAnalytics],
  }

/** One letter is in nearly every name. */
const shortestQuery = 2

const toOptions = (slices: Slice[]) => slices.map(({ id, name }) => ({ title: name, value: id }))

const toChip = (key: FilterKey, name: string, filters: Filters, slices: Slice[]) => {
  const labels = Object.fromEntries(slices.map((slice) => [slice.id, slice.name]))
  return { key, name, selectedName: getChoiceName(name, filters[key], labels) }
}

/**
 * Drops what was chosen under another portfolio and doesn't occur in this one: the list would be empty, and no
 * visible filter would explain why.
 */
const keepKnown = (choice: FilterChoice<number>, slices: Slice[]) =>
  getNormalizeValue(choice).filter((id) => slices.some((slice) => slice.id === id))

const passes = (ids: number[], id: number | null) => ids.length === 0 || (id !== null && ids.includes(id))

/** The companies behind a portfolio, a preset or an ETF, narrowed by name, region and sector. */
export const useHoldingFiltration = ({
  type,
  analyticSubjectId,
  initialFiltersValues = {},
}: HoldingSubject & { initialFiltersValues?: HoldingFilterValues }) => {
  const [getHoldings, getRegions, getSectors] = selectors[type]
  const id = analyticSubjectId as number
  const holdings = useAppSelector((state) => getHoldings(state, id))
  const regions = useAppSelector((state) => getRegions(state, id))
  const sectors = useAppSelector((state) => getSectors(state, id))

  const { searchQuery: givenQuery, ...givenFilters } = initialFiltersValues
  const [searchQuery, setSearchQuery] = useState(givenQuery ?? '')
  const [chosen, setChosen] = useState<Filters>(givenFilters)
  const given = JSON.stringify(initialFiltersValues)
  const [taken, setTaken] = useState(given)
  if (given !== taken) {
    setTaken(given)
    // An empty text is given too.
    if (givenQuery !== undefined) setSearchQuery(givenQuery)
    if (Object.keys(givenFilters).length > 0) setChosen(givenFilters)
  }

  const stocks = holdings.filter(({ equity_type }) => equity_type === 'STOCK')
  const isSearchEnabled = searchQuery.length >= shortestQuery
  const text = searchQuery.toLowerCase()
  const region = keepKnown(chosen.region, regions)
  const sector = keepKnown(chosen.sector, sectors)
  const filtersState = { region, sector }
  const handleFilterSelect = (key: FilterKey) => (choice: FilterChoice<number>) =>
    setChosen((filters) => ({ ...filters, [key]: choice }))

  return {
    holdingsCount: stocks.length,
    hasHoldings: stocks.length > 0,
    searchQuery,
    setSearchQuery,
    filtersState,
    /** The whole search, for another list that is to follow this one. */
    filterValues: { searchQuery, ...filtersState },
    filters: [
      toChip('region', 'Region', filtersState, regions),
      toChip('sector', 'Sector', filtersState, sectors),
    ],
    isSearchEnabled,
    isFilterEnabled: hasSelectedFilters(filtersState),
    regionOptions: toOptions(regions),
    sectorOptions: toOptions(sectors),
    foundHoldings: stocks.filter(
      ({ name, region_id, sector_id }) =>
        (!isSearchEnabled || name?.toLowerCase().includes(text)) &&
        passes(region, region_id) &&
        passes(sector, sector_id),
    ),
    handleFilterSelect,
    handleFilterReset: (key: FilterKey) => () => handleFilterSelect(key)([]),
  }
}

export type HoldingFiltration = ReturnType<typeof useHoldingFiltration>
