import { act, renderHook } from '@testing-library/react-native'
import { AnalyticsActions, createStore } from '@/store'
import { aBreakdown, anEquity, aSlice, withStore } from '@/testing'
import type { FilterChoice } from './filterValues'
import { getChoiceName, hasSelectedFilters } from './filterValues'
import type { HoldingFilterValues } from './useHoldingFiltration'
import { useHoldingFiltration } from './useHoldingFiltration'

test.each<[FilterChoice, string | null, boolean]>([
  [undefined, null, false],
  [[], null, false],
  [[null], null, false],
  [[false], 'No ESG', true],
  [true, 'ESG', true],
  [['unknown'], null, true],
  [[true, false], 'Filter: 2', true],
])('the choice %j is named %j', (choice, name, isChosen) => {
  expect(getChoiceName('Filter', choice, { true: 'ESG', false: 'No ESG' })).toBe(name)
  expect(hasSelectedFilters({ other: [], choice })).toBe(isChosen)
})

const breakdown = aBreakdown({
  regions: [aSlice({ id: 1, name: 'Europe' }), aSlice({ id: 2, name: 'Japan' })],
  sectors: [aSlice({ id: 1, name: 'Banks' }), aSlice({ id: 2, name: 'Industry' })],
  equities: [
    anEquity({ id: 1, name: 'Alder Bank', region_id: 1, sector_id: 1 }),
    anEquity({ id: 2, name: 'Bankside Oil', region_id: 2, sector_id: 2 }),
    anEquity({ id: 3, name: 'Cedar', region_id: 1, sector_id: 2 }),
    anEquity({ id: 4, name: 'Bank bonds', equity_type: 'BOND', region_id: null, sector_id: null }),
  ],
})

const start = async (initialProps: HoldingFilterValues) => {
  const { store } = await createStore()
  store.dispatch(AnalyticsActions.setSecurityData({ security_id: 1, data: breakdown }))
  const { result, rerender } = renderHook(
    (initialFiltersValues: HoldingFilterValues) =>
      useHoldingFiltration({ type: 'security', analyticSubjectId: 1, initialFiltersValues }),
    { wrapper: withStore(store), initialProps },
  )
  return { result, rerender, getFound: () => result.current.foundHoldings.map(({ id }) => id) }
}

test.each<[HoldingFilterValues, number[], string | null]>([
  [{ searchQuery: 'x' }, [1, 2, 3], null],
  [{ searchQuery: 'bAN' }, [1, 2], null],
  [{ region: [1], sector: [2] }, [3], 'Europe'],
  [{ region: [1, 2], searchQuery: 'oil' }, [2], 'Region: 2'],
])('%j finds the stocks %j', async (values, found, regionChip) => {
  const { result, getFound } = await start(values)
  expect(getFound()).toEqual(found)
  expect(result.current.filters[0]?.selectedName).toBe(regionChip)
})

test('it keeps its own search until the given one changes, also to an empty text', async () => {
  const { result, rerender, getFound } = await start({ searchQuery: 'bank', region: [] })
  act(() => result.current.handleFilterSelect('region')([2]))
  rerender({ searchQuery: 'bank', region: [] })
  expect(getFound()).toEqual([2])
  rerender({ searchQuery: '', region: [] })
  expect(getFound()).toEqual([1, 2, 3])
})

test('a region or sector that another portfolio lacks filters nothing there, and is there again on the way back', async () => {
  const { store } = await createStore()
  store.dispatch(AnalyticsActions.setPortfolioData({ data: breakdown }))
  store.dispatch(
    AnalyticsActions.setPortfolioData({
      portfolio_id: 16,
      data: {
        ...breakdown,
        regions: breakdown.regions.slice(0, 1),
        equities: breakdown.equities.filter(({ region_id }) => region_id !== 2),
      },
    }),
  )
  const { result, rerender } = renderHook(
    ({ id }: { id?: number }) => useHoldingFiltration({ type: 'portfolio', analyticSubjectId: id }),
    { wrapper: withStore(store), initialProps: {} },
  )
  act(() => result.current.handleFilterSelect('region')([2]))
  expect(result.current.foundHoldings).toMatchObject([{ id: 2 }])

  rerender({ id: 16 })
  expect(result.current).toMatchObject({
    foundHoldings: [{ id: 1 }, { id: 3 }],
    isFilterEnabled: false,
    filterValues: { region: [] },
    filters: [{ selectedName: null }, { selectedName: null }],
  })
  rerender({})
  expect(result.current.foundHoldings).toMatchObject([{ id: 2 }])
})
