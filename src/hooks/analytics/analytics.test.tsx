/*
 * Checks how the look-through of a draft allocation is loaded, kept or dropped, and marked as
 * failed. The tests share one signed-in store: setWeight edits the draft there, the hooks fetch
 * for it, and selectors show what was kept. Two tests clear the draft analytics first, so that
 * nothing from an earlier one counts.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import type { RootState } from '@/store'
import {
  AnalyticsActions,
  getDraftHoldingAnalytics,
  getDraftSecuritiesAnalytics,
  hasDraftAnalyticsFailed,
  PortfolioActions,
} from '@/store'
import { setUpApp, withStore } from '@/testing'
import { useAnalytics } from './useAnalytics'
import { useAnalyticsIO } from './useAnalyticsIO'

const app = setUpApp()
beforeAll(() => app.logIn())

const region = { id: 1, type: 'REGION' as const }
const draw = <Result,>(useHook: () => Result) => renderHook(useHook, { wrapper: withStore(app.store) }).result

const setWeight = (draft_weight: string) =>
  app.store.dispatch(
    PortfolioActions.setDraftSecurities({
      draftSecurities: [
        { security_id: 1, draft_weight, target_weight: '0', current_weight: '0', draft: true },
      ],
    }),
  )

/**
 * One entry for each of the two loads, so that a single comparison covers both.
 */
const hasLookThrough = (state: RootState) => [
  getDraftSecuritiesAnalytics(state).regions !== undefined,
  getDraftHoldingAnalytics(state, region) !== null,
]

// Weights are compared as numbers: '100.0' still equals the 100 that was sent, while '50' doesn't
// and both answers are discarded.
test.each([
  ['stays', '100.0', true],
  ['is dropped when the weights have changed meanwhile', '50', false],
])('a look-through %s', async (_, weightAtAnswer, isKept) => {
  const { current } = draw(useAnalyticsIO)
  app.store.dispatch(AnalyticsActions.clearDraft())
  setWeight('100')
  const securities = [{ security_id: 1, weight: 100 }]
  await act(async () => {
    // The loads are started but not awaited, so the weights change while the requests are on their
    // way.
    const loads = [
      current.fetchDraftSecuritiesAnalyticsDataIO({ securities }),
      current.fetchDraftHoldingAnalyticsDataIO({ ...region, securities, portfolio_id: 12 }),
    ]
    setWeight(weightAtAnswer)
    await Promise.all(loads)
  })
  expect(hasLookThrough(app.store.getState())).toEqual([isKept, isKept])
})

test('a look-through that has failed is not taken for an empty one, until a second try brings it', async () => {
  const { current } = draw(useAnalytics)
  app.store.dispatch(AnalyticsActions.clearDraft())
  setWeight('100')
  await app.addRule({ path: '/analytics/by_securities/', status: 500, body: {} })
  // The rule is used up by the first load; the second succeeds and must also clear the mark of
  // failure.
  for (const hasFailed of [true, false]) {
    await act(() => current.fetchDraftAnalyticsData(12))
    expect(hasDraftAnalyticsFailed(app.store.getState())).toBe(hasFailed)
  }
})

test('one region of the draft is asked for with the weights as they are edited', async () => {
  setWeight('33.4')
  await app.takeRequests()
  const { current } = draw(useAnalytics)
  await act(() => current.fetchDraftHoldingAnalyticsData({ holdingId: 1, type: 'REGION' }))
  // The hook function doesn't wait for its answer, so the request may still be leaving when act
  // ends. Reading leaves the log intact for takeRequests below.
  await waitFor(async () => expect(await app.readRequests()).toHaveLength(1))
  const [request] = await app.takeRequests()
  // The edited string '33.4' is sent as a number, and without a portfolio the query stays empty.
  expect(request).toMatchObject({
    path: '/analytics/by_securities/by_type/REGION/1/',
    query: {},
    body: [{ security_id: 1, weight: 33.4 }],
  })
})
