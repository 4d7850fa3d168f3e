/*
 * Follows links through the real handlers and a real store, while the navigation is replaced by a
 * spy that only records what it is told. `readTarget` turns the last recorded action into a line
 * of text, which the tests compare with the expected screens. Other tests read the store instead,
 * for a token, a journey or flags. Each test gets a new, signed-out store and has to sign in by
 * itself where a link needs that. `followLinks` also keeps state in its module, which no set-up
 * here resets.
 */
import { SecuritiesApi } from '@/api'
import { deviceInfo, links, push, updates } from '@/device'
import { navigationRef, navigationSettled, StoreService } from '@/services'
import type { AppStore } from '@/store'
import {
  AuthActions,
  createStore,
  get2FASetupToken,
  getCurrentFlow,
  getLocalFeatures,
  NavigationActions,
  SecurityActions,
  signOut,
} from '@/store'
import { aCollection, aCollectionGroup } from '@/testing'
import { processNotificationResponse } from '../push/processNotification'
import { followLaunch, followLinks } from './followLinks'
import { handleDeepLink } from './handleDeepLink'
import { handleHelperDeepLink } from './handleHelperDeepLink'
import { handleLinks } from './handleLinks'

let store: AppStore
const dispatch = jest.spyOn(navigationRef, 'dispatch').mockReturnValue()

beforeEach(async () => {
  store = (await createStore()).store
  StoreService.setStore(store)
  store.dispatch(signOut())
  // With the collection already in the store, its link can open at once, and the table can check
  // the target without waiting.
  const collections = [aCollectionGroup({ collections: [aCollection({ id: 7, slug: 'high-income' })] })]
  store.dispatch(SecurityActions.setCollections({ collections }))
  // Otherwise `handleLinks` would put each link off until the navigation is ready, and nothing
  // would be recorded.
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true)
  // Forgets the calls recorded so far, but the spy goes on swallowing actions.
  dispatch.mockClear()
})
// Done here rather than at the end of the test with fake timers, so that the real ones return even
// if that test fails.
afterEach(() => jest.useRealTimers())

type Route = { name: string; params?: object; state?: { routes: Route[] } }

/** "Main (DashboardScreen) > Entities (PortfolioScreen {...})" */
const readTarget = () => {
  // If nothing was dispatched there is no action, the routes are empty and the text is ''. That is
  // how the table says that a link leads nowhere in the app.
  const [action] = dispatch.mock.calls.at(-1) ?? []
  const { routes = [] } = (action && 'payload' in action ? action.payload : {}) as { routes?: Route[] }
  // JSON leaves out undefined values. For the transactions link, `security_id=x` is no number and
  // `date_from` lacks its `date_to`, so only `{"portfolioId":12}` is left. The order of the keys
  // counts, since texts are compared.
  const show = ({ name, params }: Route) => [name, params && JSON.stringify(params)].filter(Boolean).join(' ')
  return routes
    .map((route) =>
      route.state ? `${route.name} (${route.state.routes.map(show).join(', ')})` : show(route),
    )
    .join(' > ')
}

const collection = 'Main (ETFRangeScreen) > Entities (SecurityCollectionETFRangeScreen {"collectionId":7})'
const portfolio = 'Main (DashboardScreen) > Entities (PortfolioScreen {"portfolioId":12})'
const analytics = (params: string) => `Main (MoreScreen) > Entities (AnalyticsScreen ${params})`

test.each([
  ['brimvale://dashboard/', 'Main (DashboardScreen)'],
  ['brimvale-staging:///dashboard/', 'Main (DashboardScreen)'],
  ['https://www.brimvale.example//dashboard/', 'Main (DashboardScreen)'],
  ['brimvale://dashboard/etfs/', 'Main (ETFRangeScreen)'],
  ['brimvale://dashboard/etfs/collections/high-income/', collection],
  [
    'brimvale://dashboard/etfs/collections/high-income/story/3/',
    `${collection} > StoryScreen {"storyId":3,"scope":"collection","query":{"group":"collection-high-income"}}`,
  ],
  [
    'brimvale://dashboard/story/3/',
    'Main (DashboardScreen) > StoryScreen {"storyId":3,"scope":"dashboard","query":{}}',
  ],
  ['brimvale://dashboard/etfs/collections/unknown/', ''],
  ['brimvale://dashboard/portfolio/12/', portfolio],
  ['https://www.brimvale.example/dashboard/portfolio/12/', portfolio],
  [
    'brimvale://dashboard/portfolio/12/?chart=dividends',
    portfolio.replace('12}', '12,"defaultDIYChart":"dividends"}'),
  ],
  ['brimvale://dashboard/analytics/assets/', analytics('{"initialTab":3}')],
  ['brimvale://dashboard/analytics/holdings/?fromPortfolio=true', analytics('{"initialTab":2}')],
  ['brimvale://dashboard/analytics/12/regions/', analytics('{"portfolioId":12,"initialTab":0}')],
  [
    'brimvale://dashboard/analytics/12/sectors/?fromPortfolio=true',
    portfolio.replace('12}', '12}, PortfolioAnalyticsScreen {"portfolioId":12,"initialTab":1}'),
  ],
  ['brimvale://dashboard/analytics/12/', ''],
  ['brimvale://dashboard/analytics/bonds/', ''],
  ['brimvale://dashboard/reports/', 'Main (MoreScreen) > Entities (ReportsScreen {"initialTab":0})'],
  [
    'brimvale://dashboard/reports/create-report/',
    'Main (MoreScreen) > Entities (ReportsScreen {"initialTab":1})',
  ],
  [
    'brimvale://dashboard/transactions/?portfolio_id=12&security_id=x&date_from=2024-01-01',
    'Main (MoreScreen) > Entities (TransactionsScreen {"portfolioId":12})',
  ],
  ['brimvale://dashboard/portfolio/', ''],
  ['brimvale://dashboard/portfolio/abc/', ''],
  ['brimvale://dashboard/portfolio/12/more/', ''],
  ['brimvale:///claim-bonus', 'Main (DashboardScreen) > Entities (ClaimBonusScreen)'],
  ['brimvale://claim-bonus/', ''],
  ['brimvale://dashboard/profile/invite/', 'Main (DashboardScreen) > Entities (ReferralScreen)'],
  ['brimvale://elsewhere/dashboard/', ''],
  ['https://dashboard/', ''],
  ['dashboard/', ''],
  ['', ''],
])('%s leads to: %s', (link, target) => {
  // Needed for the collection rows, which open nothing unless the client is fully signed in.
  store.dispatch(AuthActions.loginSuccess({ scope: 'fully_authorised' }))
  handleLinks(link)
  expect(readTarget()).toBe(target)
})

test('a link to a collection loads nothing for who is signed out, and so tells of no failure', async () => {
  // A phone that has loaded none yet.
  StoreService.setStore((await createStore()).store)
  const load = jest.spyOn(SecuritiesApi, 'fetchCollections')
  handleLinks('brimvale://dashboard/etfs/collections/high-income/')
  expect(load).not.toHaveBeenCalled()
})

test.each([
  ['', undefined],
  ['2fa_needed', undefined],
  ['2fa_enable_needed', 'abc'],
  ['fully_authorised', 'abc'],
])('with the scope "%s" a set-up link leaves the token %s', (scope, token) => {
  // `2fa_enable_needed` counts as logged in though not as fully authorised, and that is enough for
  // the token to be stored. With the other two scopes that fail, the link is dropped.
  store.dispatch(AuthActions.loginSuccess({ scope }))
  handleLinks('brimvale://two-factor-auth-setup/?token=abc')
  expect(get2FASetupToken(store.getState())).toBe(token)
})

test.each([
  ['2fa_needed', 'auth-2fa-login'],
  ['fully_authorised', 'portfolio-create'],
])('with the scope "%s" the link to a new portfolio leaves the journey %s', (scope, flowName) => {
  store.dispatch(AuthActions.loginSuccess({ scope }))
  // The journey that the link finds. It must survive while the second factor is due, and give way
  // to the new one once the client is fully signed in.
  store.dispatch(NavigationActions.setFlow({ flowName: 'auth-2fa-login' }))
  handleLinks('brimvale://create-new-portfolio/')
  // Runs what waits in `afterNavigation`. The new journey begins only there, after the reset to
  // the dashboard.
  navigationSettled()
  expect(getCurrentFlow(store.getState())).toBe(flowName)
})

test('a link that arrives while the app is still being drawn waits for it', () => {
  const isReady = jest.spyOn(navigationRef, 'isReady').mockReturnValue(false)
  handleLinks('brimvale://dashboard/portfolio/12/')
  expect(readTarget()).toBe('')
  // Must come before `navigationSettled`: the waiting link is handled from the start again, and
  // would only be put off once more if the navigation still weren't ready.
  isReady.mockReturnValue(true)
  navigationSettled()
  expect(readTarget()).toBe(portfolio)
})

test('what has opened a window of the app is followed once, and not in the window that an update has found', async () => {
  jest.spyOn(links, 'getInitialURL').mockResolvedValue('brimvale://dashboard/portfolio/12/')
  jest.spyOn(updates, 'hasReloaded').mockReturnValue(true)
  const tapped = { id: '1', data: { url: 'brimvale://dashboard/' } }
  // Handled once beforehand, so that `followLaunch` finds a push it has already dealt with and
  // goes on to the link that opened the window.
  processNotificationResponse(tapped)
  jest.spyOn(push, 'getLastTapped').mockReturnValue(tapped)
  // The second window is closed while the app keeps running, which then still knows the last push.
  for (const times of [0, 1, 1]) {
    // The first pass expects 0, because the update has reloaded the first window. `close` ends
    // that window for the whole module, so the next two passes expect 1 although `hasReloaded`
    // stays true. A test placed earlier that closes a window would break the first pass.
    const close = followLinks()
    dispatch.mockClear()
    await followLaunch()
    // The second call in the same window must add nothing, so the count stays at 1 and doesn't
    // become 2.
    await followLaunch()
    expect(dispatch).toHaveBeenCalledTimes(times)
    close()
  }
})

test('the link of a push waits for the app to come to the front; the phone hands some of them back', async () => {
  jest.useFakeTimers()
  const openURL = jest.spyOn(links, 'openURL').mockResolvedValue(true)
  // The first link is handled in the app. The second is in the list of paths that go by way of the
  // phone. The third isn't, since its query is still part of the compared text; it is handled in
  // the app, where it opens nothing for a signed-out client.
  const ends = [
    handleDeepLink('brimvale://dashboard/'),
    handleDeepLink('brimvale:///true-layer/setup-bank'),
    handleDeepLink('brimvale:///true-layer/setup-bank?id=3'),
  ]
  // One millisecond short of the delay of 250, so nothing may have happened yet.
  jest.advanceTimersByTime(249)
  expect(readTarget()).toBe('')
  jest.advanceTimersByTime(1)
  // Moving the clock only ends the waits; the code after them runs once the promises are awaited.
  await Promise.all(ends)
  expect(readTarget()).toBe('Main (DashboardScreen)')
  expect(openURL.mock.calls).toEqual([[`${deviceInfo.build.scheme}:///true-layer/setup-bank`]])
})

test.each([
  ['staging', { old: true, onfido: true }],
  ['release', { old: true }],
] as const)('in a %s build the links of automated tests leave the flags %j', (environment, flags) => {
  jest.spyOn(deviceInfo.build, 'environment', 'get').mockReturnValue('staging')
  // Sent as a staging build in both rows, so `old` is always set. The second link then shows
  // whether the build under test adds its flag, and that the earlier one is kept.
  handleHelperDeepLink('brimvale:///feature?feature=old')
  jest.spyOn(deviceInfo.build, 'environment', 'get').mockReturnValue(environment)
  handleHelperDeepLink('brimvale:///feature?feature=onfido')
  // Here `feature` is the host and the path is missing, so no command is found in either build.
  handleHelperDeepLink('brimvale://feature?feature=hostIsNoPath')
  expect(getLocalFeatures(store.getState())).toEqual(flags)
})
