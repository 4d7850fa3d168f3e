/*
 * Draws useAppRefresh on the test app, dispatches a refresh and follows its effects through the
 * request log and the store: what is loaded, in which order, what is tried again and when the
 * client is signed out. The usual order is openAccount, then rules, then refresh, as a rule added
 * later could miss its request. Holds may be set even before the account is opened.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { secure } from '@/device'
import { AnalyticService, CustomerIOService, NotificationService, SecurityService } from '@/services'
import {
  AppActions,
  getDataLoadedStatus,
  getPortfolios,
  getStories,
  isBatchRunning,
  PortfolioActions,
} from '@/store'
import { aClient, setUpApp, withStore } from '@/testing'
import { useAppRefresh } from './useAppRefresh'

const app = setUpApp()

beforeEach(() => app.reset())

const draw = () => renderHook(useAppRefresh, { wrapper: withStore(app.store) })
/**
 * The void keeps the callback from returning the dispatched action, so act treats it as
 * synchronous.
 */
const refresh = () => act(() => void app.store.dispatch(AppActions.refresh({ isForced: true })))
const isLoaded = () => getDataLoadedStatus(app.store.getState())

/**
 * The log is emptied between the sign-in and the drawing of the hook, so the paths read later
 * belong to the refresh.
 */
const openAccount = async (name: string) => {
  await app.logIn(name)
  await app.takeRequests()
  draw()
}

/**
 * Reading happens inside act because answers that arrive meanwhile update the drawn hook.
 */
const readPaths = async () => (await act(app.readRequests)).map(({ path }) => path)
/**
 * Proves that the paths are there, not that others are absent; tests that need the latter compare
 * the log themselves.
 */
const waitForPaths = (...paths: string[]) =>
  waitFor(async () => expect(await readPaths()).toEqual(expect.arrayContaining(paths)))

/**
 * Keep this in alphabetical order: one test compares it directly with the sorted log.
 */
const general = [
  '/app-versions/android/',
  '/content/api/common-site-datum/',
  '/content/api/portfolio-collectionsstories/',
  '/content/api/security-collectionsstories/',
  '/dicts/options/',
  '/features/',
  '/portfolio/income_yields/',
  '/securities/collections/',
]

/**
 * Requested for a signed-in client without waiting for the client's record or the feature flags.
 */
const independent = [
  '/allowances/',
  '/bank-accounts/',
  '/client/',
  '/client/stats/',
  '/contacts/',
  '/hints/',
  '/marketing/referrals/share-link-data/',
  '/marketing/review/',
  '/nominees-transfers/providers/',
  '/nominees-transfers/requests/',
  '/notifications/',
  '/notifications/panels/',
  '/oauth/2fa/auth_factors/',
  '/pending_orders/',
  '/portfolio/set/',
  '/portfolios/',
  '/reports/types/',
  '/securities/',
  '/securities/by_transactions/',
  '/securities/recently_viewed/',
  '/security-transactions/',
  '/topups/bank/',
]

/** Requested as soon as the list of portfolios is there. */
const ofPortfolios = ['/analytics/full/', '/portfolios/quick-start/', '/recurring-payments/']

/** Requested for a business client once the client's record and the feature flags are there. */
const dependent = [
  '/promocodes/status/',
  '/reports/',
  '/client/company/',
  '/client/significant_control/',
  '/content/api/user-stories/',
]

test.each([
  ['signed out', undefined],
  ['half signed in', 'tara'],
])('%s, the app loads what everybody sees, and only when it is told to', async (_, name) => {
  if (name) await openAccount(name)
  else draw()
  refresh()
  await waitForPaths(...general)
  // An exact comparison, so a path too many or one requested twice fails as well.
  expect((await readPaths()).sort()).toEqual(general)
  expect(app.store.getState().network.IOBatchStatus).toEqual({})
})

test('a refresh asks for everything at once; only what needs an answer waits for it', async () => {
  // With these two answers held back, whatever is requested in the meantime can't depend on them.
  // Status 0 below marks a request that is still open.
  await app.hold('/features/')
  await app.hold('/client/')
  await openAccount('olive')
  refresh()
  await waitForPaths(...general, ...independent, ...ofPortfolios)
  const requests = await act(app.readRequests)
  const open = requests.filter(({ path }) => path === '/features/' || path === '/client/')
  expect(open.map(({ status }) => status)).toEqual([0, 0])
  expect(requests.filter(({ path }) => dependent.includes(path))).toEqual([])

  await act(app.release)
  await waitForPaths(...dependent)
  const paths = await readPaths()
  // Both paths are known to be in the log, so a length of two means one request each: the late
  // answers caused no second load.
  expect(paths.filter((path) => path === '/features/' || path === '/portfolios/')).toHaveLength(2)
})

// Reversing the list keeps the same portfolios and must start no batch. Leaving the first one out
// changes the set, so the batch runs again.
test('the same portfolios in another order are loaded no second time', async () => {
  await openAccount('anna')
  refresh()
  await waitFor(() => expect(isLoaded()).toBe(true))
  const show = (portfolios: ReturnType<typeof getPortfolios>) => {
    act(() => void app.store.dispatch(PortfolioActions.setPortfolios({ portfolios })))
    return isBatchRunning(app.store.getState(), 'all-portfolios-data')
  }
  const known = getPortfolios(app.store.getState())
  expect(show([...known].reverse())).toBe(false)
  expect(show(known.slice(1))).toBe(true)
  // Waits for the batch to end, so that it doesn't run on into the next test.
  await waitFor(() => expect(isBatchRunning(app.store.getState(), 'all-portfolios-data')).toBe(false))
})

test('whatever fails at the start comes back by itself', async () => {
  await openAccount('olive')
  const paths = [...general, ...independent, ...ofPortfolios, ...dependent]
  // Each rule fails one GET of its path, so the first try is refused and a later one can succeed.
  for (const path of paths) await app.addRule({ path, method: 'GET', status: 500, body: {} })
  refresh()
  // Passes once each path has an answer with status 200. The long timeout leaves room for the
  // repeated tries.
  await waitFor(
    async () => {
      const requests = await app.readRequests()
      const isThere = (path: string) => requests.some((each) => each.path === path && each.status === 200)
      expect(paths.filter((path) => !isThere(path))).toEqual([])
    },
    { timeout: 20_000 },
  )
})

test('a client who has only signed up gets stories too', async () => {
  await openAccount('nina')
  refresh()
  await waitFor(() => expect(getStories(app.store.getState(), 'dashboard')).toHaveLength(3))
})

describe('the loading cover goes', () => {
  // Failing 99 times outlasts the repeated tries, so these loads don't recover while the test
  // runs.
  const broken = { times: 99, status: 500, body: {} }
  test.each([
    ['for a client without a portfolio', 'nina', []],
    ['when the load of the portfolios fails', 'anna', [{ path: '/portfolios/', status: 500, body: {} }]],
    [
      'when every load fails',
      'anna',
      [
        { path: '/client/**', ...broken },
        { path: '/**', ...broken },
      ],
    ],
  ])('%s', async (_, name, rules) => {
    await openAccount(name)
    for (const rule of rules) await app.addRule(rule)
    // Makes sure the cover is still there before the refresh, or the wait below would prove
    // nothing.
    expect(isLoaded()).toBe(false)
    refresh()
    await waitFor(() => expect(isLoaded()).toBe(true))
  })

  test('only once the data of the portfolios is there', async () => {
    // This single load is held while all others are answered, so it alone can keep the cover up.
    await app.hold('/recurring-payments/')
    await openAccount('anna')
    refresh()
    // The last one to leave.
    await waitForPaths('/portfolios/25/onboarding/')
    // A request without a status is still open; the wait ends when only the held one is left.
    await waitFor(async () => {
      const open = (await app.readRequests()).filter(({ status }) => !status)
      expect(open.map(({ path }) => path)).toEqual(['/recurring-payments/'])
    })
    // By the next answer the app has taken all the others.
    await act(() => app.readRequests())
    expect(isLoaded()).toBe(false)
    await act(app.release)
    await waitFor(() => expect(isLoaded()).toBe(true))
  })
})

// The reason is sent with the logout event in both cases, but only the closed account is explained
// to the client. The record without an e-mail signs out with no message.
test.each([
  ['Closed client', { state: 'CLOSED' as const }, [[expect.stringContaining('This account is closed')]]],
  ['Empty client', { email: null }, []],
])('a refresh signs out: %s', async (reason, changes, told) => {
  const trackEvent = jest.spyOn(AnalyticService, 'trackEvent').mockClear()
  const showError = jest.spyOn(NotificationService, 'showError').mockClear()
  await openAccount('anna')
  await app.addRule({ path: '/client/', status: 200, body: aClient(changes) })
  refresh()
  await waitForPaths('/oauth/revoke-token/')
  expect(trackEvent.mock.calls).toEqual([['logout', { bv_message: reason }]])
  expect(showError.mock.calls).toEqual(told)
  // Waits until no request is open, so that late answers have had their chance to refill the store
  // before it is checked for being empty.
  await waitFor(async () => expect((await app.readRequests()).every(({ status }) => status)).toBe(true))
  const { auth, network } = app.store.getState()
  expect([auth.scope, network.IOBatchStatus, isLoaded()]).toEqual(['', {}, false])
  expect(getPortfolios(app.store.getState())).toEqual([])
})

test('a client whose record comes only by a later try is introduced all the same, once', async () => {
  const identify = jest.spyOn(CustomerIOService, 'identify').mockClear()
  await openAccount('olive')
  // Refuses the first request for the client's record; the next try brings it.
  await app.addRule({ path: '/client/', status: 500, body: {} })
  refresh()
  // These loads need the client's record, so once they are sent it has arrived. The exact list of
  // calls then shows one introduction, not one for each try.
  await waitForPaths('/client/company/', '/client/significant_control/', '/promocodes/status/')
  expect(identify.mock.calls).toEqual([['olive@example.com']])
})

test('a phone that can not keep the token signs out again, and says so', async () => {
  const showError = jest.spyOn(NotificationService, 'showError').mockClear()
  // Storing the token is refused from here on, so the sign-in goes through but leaves no access
  // token behind.
  const setItem = jest.spyOn(secure, 'setItem').mockRejectedValue(new Error('no key'))
  await openAccount('anna')
  await waitFor(() => expect(SecurityService.hasAccessToken()).toBe(false))
  refresh()
  await waitFor(() => expect(app.store.getState().auth.scope).toBe(''))
  // One message in all, although the refresh starts many loads.
  expect(showError.mock.calls).toEqual([['Something went wrong']])
  // Puts the real storage back, so that the refusal doesn't outlast this test.
  setItem.mockRestore()
})
