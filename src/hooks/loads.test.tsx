/*
 * Runs the loading hooks and the store's loaders against the app from `setUpApp`, whose answers
 * can be replaced by rules or held back until `release`. First come loads that must reach the
 * store, then answers that arrive in the wrong order, then the question of which failures are told
 * by a toast. The last tests cover retries, a refused view and feature flags. One login serves all
 * tests, so each sets up the values that it compares with.
 */
import { act, renderHook } from '@testing-library/react-native'
import { ClientApi, noteReturn, PortfolioApi, SecuritiesApi } from '@/api'
import { deviceInfo } from '@/device'
import { NotificationService } from '@/services'
import type { Loader, RootState } from '@/store'
import {
  FeatureActions,
  fetchFeaturesIO,
  fetchSecuritiesIO,
  getClient,
  getClientPanels,
  getDirectDebitSubscriptions,
  getNotifications,
  getOpenBankingPayments,
  getPortfolioPanels,
  getPortfolioQuickStart,
  getRecentlyViewed,
  getSecurityDetails,
  getTransactionSecurities,
  loadAllowances,
  loadClient,
  loadContacts,
  loadHints,
  loadNotifications,
  SecurityActions,
} from '@/store'
import { aSecurity, setUpApp, withStore } from '@/testing'
import { useClientIO } from './client/useClientIO'
import { useDevFeatureToggle } from './features/useDevFeatureToggle'
import { useIO } from './io/useIO'
import { useNotificationIO } from './notifications/useNotificationIO'
import { usePortfolioHistoryIO } from './portfolios/usePortfolioHistoryIO'
import { usePortfolioMoneyIO } from './portfolios/usePortfolioMoneyIO'
import { useSavingsPlanIO } from './savingsPlans/useSavingsPlanIO'
import { useSecurityIO } from './securities/useSecurityIO'
import { useTransactionIO } from './transactions/useTransactionIO'

const app = setUpApp()
beforeAll(() => app.logIn())
// Takes away what earlier tests have asked for, so that counts and `untilAsked` start from
// nothing.
beforeEach(() => app.takeRequests())

/**
 * Puts the functions of five hooks into one object, so that a row below can name any of them. On
 * equal names the later hook would win.
 */
const useLoads = () => ({
  ...useNotificationIO(),
  ...usePortfolioMoneyIO(),
  ...useSavingsPlanIO(),
  ...useSecurityIO(),
  ...useTransactionIO(),
})
type Loads = ReturnType<typeof useLoads>

const draw = <Result,>(useHook: () => Result) => renderHook(useHook, { wrapper: withStore(app.store) }).result
/**
 * Runs a load with the functions of the first drawing, inside `act`, as the load changes state
 * while the hook is mounted.
 */
const call = (run: (loads: Loads) => Promise<unknown>) => {
  const { current } = draw(useLoads)
  return act(() => run(current))
}

/**
 * Returns the ticker too, so that a security missing from the store gives [undefined, undefined]
 * and can't pass for one held without its history.
 */
const hasHistory = (state: RootState) => {
  const security = getSecurityDetails(state, 1)
  return [security?.ticker, security && ('history' in security || 'stats' in security)]
}

// Each row names what is loaded, the load, a selector for the state and the value that it must
// give afterwards.
test.each<[string, (loads: Loads) => Promise<unknown>, (state: RootState) => unknown, unknown]>([
  [
    'direct debits',
    (io) => io.fetchSavingsPlanIO(),
    (state) => getDirectDebitSubscriptions(state)[0]?.goal,
    16,
  ],
  ['mandates', (io) => io.fetchSavingsPlanIO(), (state) => getOpenBankingPayments(state)[0]?.amount, '25.99'],
  [
    'quick starts',
    (io) => io.fetchQuickStartsIO(),
    (state) => getPortfolioQuickStart(state, 12).status,
    'ACTIVE',
  ],
  ['whether ETFs moved', (io) => io.initTransfersIO(), ({ transaction }) => transaction.hasTransfers, true],
  [
    'the ETFs of the transactions',
    (io) => io.fetchTransactionSecuritiesIO(),
    (state) => getTransactionSecurities(state).some(({ ticker }) => ticker === 'NLWD'),
    true,
  ],
  [
    'an ETF without its history',
    (io) => io.fetchSecurityDetailsIO({ securityId: 1 }),
    hasHistory,
    ['NLWD', false],
  ],
  ['the ETF just viewed', (io) => io.setSecurityAsViewedIO({ securityId: 7 }), getRecentlyViewed, [7]],
  [
    'a notification just switched off',
    (io) => io.updateNotificationIO({ type: 'PROMO', enabled: false }),
    (state) => getNotifications(state).PROMO,
    false,
  ],
  [
    'the panels of all scopes when one is closed',
    (io) => io.closeNotificationPanelIO({ code: 'stories' }),
    (state) => [
      getClientPanels(state).some(({ code }) => code === 'stories'),
      getPortfolioPanels(state, 14)?.map(({ code }) => code),
    ],
    [false, ['orders-14']],
  ],
])('the store holds %s', async (_, load, select, expected) => {
  await call(load)
  expect(select(app.store.getState())).toEqual(expected)
})

// The first round of loads gets the held answers, the second gets current ones and ends first.
// After `release` the old answers come last, and neither the 99 nor `old` may show up in the
// store.
test('an old answer that comes late replaces nothing newer', async () => {
  const [viewed, features] = ['/securities/recently_viewed/', '/features/']
  await app.hold(viewed, { status: 200, body: { securities_ids: [99] } })
  await app.hold(features, { status: 200, body: { old: true } })
  await call(async (io) => {
    const load = () => Promise.all([io.fetchRecentlyViewedIO(), app.store.dispatch(fetchFeaturesIO())])
    const early = load()
    // Both held answers must go to the early round. If the second one started before these
    // requests had left, it might take them itself.
    await app.untilAsked(viewed)
    await app.untilAsked(features)
    await load()
    await app.release()
    await early
  })
  expect(getRecentlyViewed(app.store.getState())).not.toContain(99)
  expect(app.store.getState().features.items).not.toHaveProperty('old')
})

// The held answer is the client as it was before the change. It arrives once the change is done
// and must not bring the old employment status back.
test('a load from before a change does not undo it', async () => {
  const { data: client } = await ClientApi.fetch()
  // The fetch above has asked for '/client/' as well; without this, `untilAsked` could be content
  // with that request.
  await app.takeRequests()
  // Held for GET only, so that the change, which goes to the same path, gets through.
  await app.hold('/client/', { method: 'GET', status: 200, body: client })
  const io = draw(useClientIO).current
  await act(async () => {
    const early = io.fetchClientIO()
    await app.untilAsked('/client/')
    await io.updateClientIO({ employment_status: 'RETIRED' })
    await app.release()
    await early
  })
  expect(getClient(app.store.getState()).employment_status).toBe('RETIRED')
})

// Here the load leaves after the change but before its answer, so starting later doesn't make its
// answer newer. The status differs from the one set in the test before, so that an undone change
// can be seen.
test('nor does the last load that left while the change was under way', async () => {
  const { data: client } = await ClientApi.fetch()
  await app.takeRequests()
  await app.hold('/client/', { method: 'GET', status: 200, body: client })
  const io = draw(useClientIO).current
  await act(async () => {
    // Both leave at once, and only the load is held back.
    const change = io.updateClientIO({ employment_status: 'STUDENT' })
    const load = io.fetchClientIO()
    await change
    // Two requests go to this path, the change and the load; the answer may be released only when
    // both have left.
    await app.untilAsked('/client/', 2)
    await app.release()
    await load
  })
  expect(getClient(app.store.getState()).employment_status).toBe('STUDENT')
})

// The search asks the same path as the universe and ends first, but keeps no securities. So it
// must not make the universe's answer, still on its way, count as old.
test.each([
  ['nothing', undefined],
  ['something else', () => SecurityActions.setRecentlyViewed({ recentlyViewedIds: [] })],
])('the ETF universe is not overtaken by an empty search that stores %s', async (_, store) => {
  // Starts from an empty list, so that the one security at the end can only come from the held
  // answer.
  app.store.dispatch(SecurityActions.setSecurities({ securities: [] }))
  await app.hold('/securities/', { status: 200, body: [aSecurity()] })
  const { runIO } = draw(useIO).current
  await act(async () => {
    const universe = app.store.dispatch(fetchSecuritiesIO())
    await app.untilAsked('/securities/')
    await runIO(() => SecuritiesApi.fetchSecurities({}), { store })
    await app.release()
    await universe
  })
  expect(app.store.getState().securities.items).toHaveLength(1)
})

// The columns are the options for `runLoad` and the number of toasts. A press is told at the first
// failure, a silent load not at all.
test.each([
  ['awaited by a press', { isAwaited: true }, 1],
  ['silent', { showError: false }, 0],
])(
  'a failure with the status of a success is never stored, also by a load that is %s',
  async (_, how, toasts) => {
    // A proper load first, so that there is something that the bad answer could replace.
    await app.store.dispatch(fetchFeaturesIO())
    const held = app.store.getState().features.items
    await app.addRule({ path: '/features/', status: 200, body: { error: 'maintenance' } })
    const showLoadError = jest.spyOn(NotificationService, 'showLoadError').mockClear()
    const { runLoad } = draw(useIO).current
    const { error } = await act(() => runLoad(fetchFeaturesIO, undefined, how))
    expect(error).toBeDefined()
    // `toBe` compares identity: even an equal copy written to the store would fail here.
    expect(app.store.getState().features.items).toBe(held)
    expect(showLoadError).toHaveBeenCalledTimes(toasts)
  },
)

describe('whether a failure is news', () => {
  // Counts the load toasts shown while `act_` runs. The mocked method resolves at once and shows
  // nothing; toasts from other methods of the service aren't counted.
  const countToasts = async (act_: (showLoadError: jest.SpyInstance) => Promise<unknown>) => {
    const showLoadError = jest.spyOn(NotificationService, 'showLoadError').mockClear().mockResolvedValue()
    await act(() => act_(showLoadError))
    return showLoadError.mock.calls.length
  }

  // Both rounds spoil one request of the history and then load twice. The second round shows that
  // failures with a success between them don't add up.
  test('one lost answer is none, however often that happens to a load of several requests', async () => {
    const { fetchPortfolioDIYHistoryIO } = draw(usePortfolioHistoryIO).current
    const toasts = await countToasts(async () => {
      for (const _ of [1, 2]) {
        await app.addRule({ path: '/history/contributions/12/', status: 500, body: {} })
        for (const __ of [1, 2]) await fetchPortfolioDIYHistoryIO({ portfolioId: 12 })
      }
    })
    expect(toasts).toBe(0)
  })

  // The first two loads go straight to the store, without the `tell` that `runLoad` passes, so no
  // toast can come from them. The failures that follow must still be told, and once rather than at
  // each try.
  test.each([
    ['lost', { status: 0 }],
    ['forbidden', { status: 403, body: {} }],
  ])('what goes on failing is, though earlier tries were %s and told to nobody', async (_, answer) => {
    const { runLoad } = draw(useIO).current
    const toasts = await countToasts(async () => {
      await app.addRule({ method: 'GET', path: '/client/', times: 2, ...answer })
      for (const __ of [1, 2]) await app.store.dispatch(loadClient())
      await app.addRule({ method: 'GET', path: '/client/', status: 500, body: {}, times: 4 })
      // Five loads for a rule of four failures: the last one succeeds, so the series of failures
      // is over when the next test begins.
      for (const __ of [1, 2, 3, 4, 'it comes']) await runLoad(loadClient, undefined)
    })
    expect(toasts).toBe(1)
  })

  test('one outage is, once, but for who presses or comes back meanwhile; and then whatever fails alone', async () => {
    const { runLoad } = draw(useIO).current
    // Lets all given loaders fail side by side, three rounds in a row, so that a failure isn't
    // just a single lost answer.
    const fail = async (...loaders: Loader<void, unknown>[]) => {
      for (const _ of [1, 2, 3]) await Promise.all(loaders.map((loader) => runLoad(loader, undefined)))
    }
    const pressed: Loader<void, unknown>[] = [loadContacts, loadAllowances]
    const press = () => Promise.all(pressed.map((loader) => runLoad(loader, undefined, { isAwaited: true })))
    // Matches every path, and so many times that it can't run out before `removeRules`.
    await app.addRule({ path: '**', status: 0, times: 9999 })
    // Two loaders in three rounds make six failed loads, but one outage and so one toast. The next
    // line adds a loader that hasn't failed before, and it stays quiet too.
    expect(await countToasts(() => fail(loadClient, loadContacts))).toBe(1)
    expect(await countToasts(() => fail(loadClient, loadNotifications))).toBe(0)
    // Each press waits for two loads and gets one toast for both. The presses run one after the
    // other, and the second is told again.
    expect([await countToasts(press), await countToasts(press)]).toEqual([1, 1])
    // After a return the outage is news once more, at the first failed load, and then quiet as
    // before.
    noteReturn()
    expect(await countToasts(() => runLoad(loadClient, undefined))).toBe(1)
    expect(await countToasts(() => fail(loadClient, loadNotifications))).toBe(0)

    await app.removeRules()
    // A load that succeeds ends the outage. Only then can the failing hints count as a failure of
    // their own, worth one toast.
    await act(() => runLoad(loadClient, undefined))
    await app.addRule({ path: '/hints/', status: 500, body: {}, times: 9999 })
    expect(await countToasts(() => fail(loadHints))).toBe(1)
    // The rule for the hints is far from used up and would otherwise reach into the tests below.
    await app.removeRules()
  })
})

// Held requests take up all connections, and one more load has to wait. The retry of the failed
// features must stay behind that load, however much time passes, and go out once the connections
// are free.
test('what has failed isn’t asked for again while other loads wait for their first try', async () => {
  const [features, holdings] = ['/features/', '/portfolios/12/securities/']
  const countAsked = async () => (await app.readRequests()).filter(({ path }) => path === features).length
  await app.addRule({ path: features, status: 500, body: {} })
  await app.hold(holdings, { times: deviceInfo.connections })
  // The fake clock also moves on with real time, so that awaited work that uses timers doesn't
  // hang; the jumps of ten seconds come on top.
  jest.useFakeTimers({ advanceTimers: true })
  await app.store.dispatch(fetchFeaturesIO())
  // One more than there are connections: with 4 of them, 5 loads start, 4 are asked and the fifth
  // waits.
  const loads = Array.from({ length: deviceInfo.connections + 1 }, () => PortfolioApi.fetchSecurities(12))
  await app.untilAsked(holdings, deviceInfo.connections)
  await jest.advanceTimersByTimeAsync(10_000)
  // Still the first try alone, though ten seconds have passed.
  expect(await countAsked()).toBe(1)
  await app.release()
  await Promise.all(loads)
  await jest.advanceTimersByTimeAsync(10_000)
  await app.untilAsked(features, 2)
  jest.useRealTimers()
})

// The one request is the view itself. A reload of the viewed securities after the refusal would
// make it two.
test('a view that the platform refuses reloads nothing', async () => {
  await app.addRule({ path: '/securities/1/view/', status: 500, body: {} })
  await call((io) => io.setSecurityAsViewedIO({ securityId: 1 }))
  expect(await app.takeRequests()).toHaveLength(1)
})

// The feature needs its own flag and 'master-feature'. In the last row both are on, but the local
// `onfido: false` outweighs the platform's true.
test.each([
  [{ onfido: true, 'master-feature': true }, {}, true],
  [{ onfido: true }, {}, false],
  [{ 'master-feature': true }, {}, false],
  [{ onfido: true, 'master-feature': true }, { onfido: false }, false],
])('with the flags %j and %j a feature being built is on: %s', (features, local, isOn) => {
  // Both sets are stored for each row, also when empty, so that no row relies on the flags of the
  // one before.
  app.store.dispatch(FeatureActions.setFeatures({ features }))
  app.store.dispatch(FeatureActions.setLocalFeatures({ features: local }))
  expect(draw(() => useDevFeatureToggle('onfido')).current).toBe(isOn)
})
