/*
 * Runs the analytics actions through the reducer and reads the outcome back through the selectors,
 * so both are tested together with the keys that join them. The first tests cover how figures are
 * kept apart by portfolio, id and type, and the later ones how colours are handed out.
 */
import type { DraftSliceDetail, SliceDetail } from '@/api'
import { aBreakdown, aPortfolio } from '@/testing'
import { HoldingColors } from '@/theme'
import { isKnown } from '../needs'
import { PortfolioActions } from '../portfolio/slice'
import { stateAfter } from '../stateAfter'
import {
  getAnalysedBalance,
  getDraftHoldingAnalytics,
  getHoldingAnalytics,
  getPortfolioAnalytics,
  getPortfolioRegionsAnalytics,
} from './selectors'
import { AnalyticsActions } from './slice'

const texts = { logo: null, sector_name: null, region_name: null, description: '', website: null }
const anEntry = (id: number) => ({ id, title: `ETF ${id}`, actual_weight: '1.00', target_weight: null })

const aHoldingOf = (portfolios: SliceDetail['portfolios'], total_value = '100.00'): SliceDetail => ({
  ...texts,
  name: 'Company 1',
  actual_weight: '1.00',
  target_weight: null,
  total_value,
  portfolios,
})

test('the breakdowns of the account and of each portfolio are kept apart', () => {
  const state = stateAfter(
    AnalyticsActions.setPortfolioData({ data: aBreakdown({ total_value: '300.00' }) }),
    AnalyticsActions.setPortfolioData({ data: aBreakdown({ total_value: '12.00' }), portfolio_id: 12 }),
  )
  expect(getPortfolioAnalytics(state).total_value).toBe('300.00')
  expect(getPortfolioAnalytics(state, 12).total_value).toBe('12.00')
  expect(getPortfolioAnalytics(state, 13)).toEqual({})
  // `toBe` compares by reference: both missing portfolios must give the one shared empty list, as
  // a fresh array on each read would look like a change to whoever compares results.
  expect(getPortfolioRegionsAnalytics(state, 13)).toBe(getPortfolioRegionsAnalytics(state, 14))
})

test('a breakdown of nothing is known, and the portfolios tell what is in them', () => {
  const portfolios = [aPortfolio({ id: 12, current_balance: '7.10' }), aPortfolio({ id: 13 })]
  const state = stateAfter(
    PortfolioActions.setPortfolios({ portfolios }),
    AnalyticsActions.setPortfolioData({ data: {} }),
  )
  // The empty breakdown is stored as an object of its own, not the `nothing` that stands for one
  // never loaded, so it counts as known.
  expect(isKnown(state, ['breakdown'], {})).toBe(true)
  // Without a `total_value` the balance is summed from the portfolios: 7.10 for portfolio 12
  // alone, and 7.10 plus the 250.00 of portfolio 13 for the account.
  expect([getAnalysedBalance(state, 12), getAnalysedBalance(state)]).toEqual(['7.10', '257.10'])
})

test('so are those of a holding, region or sector', () => {
  const store = (total_value: string, type: 'HOLDING' | 'REGION', portfolio_id?: number) =>
    AnalyticsActions.setHoldingData({ holding: aHoldingOf({}, total_value), id: 1, type, portfolio_id })
  // Id 1 is used throughout, so only the keys hold these apart: `HOLDING/1/all`, `HOLDING/1/12`,
  // `HOLDING/1/13` and `REGION/1/12`.
  const state = stateAfter(
    store('300.00', 'HOLDING'),
    store('12.00', 'HOLDING', 12),
    store('13.00', 'HOLDING', 13),
    store('7.00', 'REGION', 12),
  )
  const read = (query: Parameters<typeof getHoldingAnalytics>[1]) =>
    getHoldingAnalytics(state, query)?.total_value
  expect(read({ id: 1, type: 'HOLDING' })).toBe('300.00')
  expect(read({ id: 1, type: 'HOLDING', portfolioId: 12 })).toBe('12.00')
  expect(read({ id: 1, type: 'HOLDING', portfolioId: 13 })).toBe('13.00')
  expect(read({ id: 1, type: 'REGION', portfolioId: 12 })).toBe('7.00')
  // Figures for portfolio 12 do not answer for the account: this looks up `REGION/1/all`, which
  // was not stored.
  expect(getHoldingAnalytics(state, { id: 1, type: 'REGION' })).toBeNull()
  expect(getHoldingAnalytics(state, { id: 1 })).toBeNull()
})

test('colours run through the portfolios from the highest id on', () => {
  // The ids must be sorted as numbers: as text, 3 would come before 12 in descending order.
  // Portfolio 12 takes colour 0, and portfolio 3 goes on with 1 and 2.
  const holding = aHoldingOf({ 3: [anEntry(1), anEntry(2)], 12: [anEntry(1)] })
  const state = stateAfter(AnalyticsActions.setHoldingData({ holding, id: 1, type: 'HOLDING' }))
  const { portfolios } = getHoldingAnalytics(state, { id: 1, type: 'HOLDING' })!
  expect(portfolios[12]?.map(({ color }) => color)).toEqual(HoldingColors.slice(0, 1))
  expect(portfolios[3]?.map(({ color }) => color)).toEqual(HoldingColors.slice(1, 3))
})

test('colours of a draft begin again after the last one, and go with the draft', () => {
  // One entry more than there are colours, so the last index equals the list's length and wraps to
  // 0.
  const securities = Array.from({ length: HoldingColors.length + 1 }, (_, id) => ({
    ...anEntry(id),
    target_weight: '1',
  }))
  const data: DraftSliceDetail = { ...texts, name: 'Region 1', target_weight: '1', securities }
  const store = AnalyticsActions.setDraftHoldingData({ holding_id: 1, type: 'REGION', data })
  const query = { id: 1, type: 'REGION' } as const
  const colours = getDraftHoldingAnalytics(stateAfter(store), query)?.securities.map(({ color }) => color)
  expect(colours).toEqual([...HoldingColors, HoldingColors[0]])
  expect(getDraftHoldingAnalytics(stateAfter(store, AnalyticsActions.clearDraft()), query)).toBeNull()
})
