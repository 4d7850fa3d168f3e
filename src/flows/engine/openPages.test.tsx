/*
 * Finds out which screens are mounted again when a journey begins, ends or is left by a link,
 * using real navigators. Each screen puts its name into `made` when it mounts. `moveOn` walks the
 * client to a journey above the pages of portfolio 12, empties `made` and makes the move under
 * test. The case then compares the open pages and the names in `made`.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render } from '@testing-library/react-native'
import { useEffect } from 'react'
import type { StackEntry } from '@/services'
import { dashboard, navigate, navigationRef, reset } from '@/services'
import { perform } from './perform'
import type { Step } from './steps'
import { portfolioAlone, resetTo, showAboveDashboard, showAbovePortfolio, tabAlone } from './steps'

// The tabs redraw themselves a moment after each move, when a test may have ended.
jest.useFakeTimers()

/** The screens that were made since the client has opened the journey's. */
const made = new Set<string>()

/**
 * Call it once for each screen, outside any component: a new component type at each draw would
 * make React mount the screen again and spoil the count.
 */
const drawing = (name: string) => () => {
  // The empty dependency list limits this to mounting, so a page that is kept and merely drawn
  // again isn't counted.
  useEffect(() => {
    made.add(name)
  }, [])
  return null
}

const Tabs = createBottomTabNavigator()
const Range = drawing('range')
const Dashboard = drawing('dashboard')
const Main = () => (
  <Tabs.Navigator initialRouteName="DashboardScreen">
    <Tabs.Screen name="ETFRangeScreen" component={Range} />
    <Tabs.Screen name="DashboardScreen" component={Dashboard} />
  </Tabs.Navigator>
)

const Pages = createNativeStackNavigator()
const Portfolio = drawing('portfolio')
const Slice = drawing('slice')
const Entities = () => (
  <Pages.Navigator>
    <Pages.Screen name="SecuritySliceScreen" component={Slice} />
    <Pages.Screen name="PortfolioScreen" component={Portfolio} />
  </Pages.Navigator>
)

const Journey = createNativeStackNavigator()
const Support = drawing('support')
const Tunnels = () => (
  <Journey.Navigator>
    <Journey.Screen name="SupportScreen" component={Support} />
  </Journey.Navigator>
)

const Root = createNativeStackNavigator()

/**
 * The entry that a link resets to, with the portfolio page alone in its stack.
 */
const page = (portfolioId: number): StackEntry => ({
  root: 'Entities',
  screens: [{ name: 'PortfolioScreen', params: { portfolioId } }],
})

/** From a journey that was begun on an ETF's part of portfolio 12. The client has seen both tabs before. */
const moveOn = async (move: () => unknown) => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Root.Navigator>
        <Root.Screen name="Main" component={Main} />
        <Root.Screen name="Entities" component={Entities} />
        <Root.Screen name="Tunnels" component={Tunnels} />
      </Root.Navigator>
    </NavigationContainer>,
  )
  // Both tabs are visited first because a bottom tab mounts only when it is first shown; otherwise
  // 'ETFRangeScreen' would count as new. `made` is cleared last before the move.
  const open = [
    () => navigate('Main', 'ETFRangeScreen'),
    () => navigate('Main', 'DashboardScreen'),
    () => navigate('Entities', 'PortfolioScreen', { portfolioId: 12 }),
    () => navigate('Entities', 'SecuritySliceScreen', { portfolioId: 12, securityId: 3 }),
    () => navigate('Tunnels', 'SupportScreen'),
    () => made.clear(),
    move,
  ]
  for (const step of open) await act(async () => void step())
}

/**
 * Gives one text for each root route: its focused screen, then the values of its parameters. `{
 * portfolioId: 12, defaultManagedTab: 'projections' }` on PortfolioScreen becomes "Portfolio 12
 * projections".
 */
const getPlace = () =>
  navigationRef.getRootState()?.routes.map(({ state }) => {
    const { name, params } = state?.routes[state.index ?? 0] ?? {}
    return [name?.replace('Screen', ''), ...Object.values(params ?? {})].join(' ')
  })

type Case = [string, () => unknown, string[], string[]]
/**
 * The empty run is enough for steps that never touch the store. An 'open' step would call
 * `getState` on it and throw.
 */
const take = (step: Step) => () => perform(step, {} as never)

// The last two columns are the open pages and the screens made anew. The portfolio page is kept
// only for the same parameters. The link calls `reset` without `keepsPages`, which `perform` does
// pass, so there both pages are made again.
test.each<Case>([
  [
    'begins above the dashboard',
    take(showAboveDashboard('SupportScreen')),
    ['Dashboard', 'Support'],
    ['support'],
  ],
  [
    'begins above the portfolio',
    take(showAbovePortfolio(12, 'SupportScreen')),
    ['Dashboard', 'Portfolio 12', 'Support'],
    ['support'],
  ],
  ['ends on the dashboard', take(resetTo(dashboard)), ['Dashboard'], []],
  ['ends on the portfolio', take(portfolioAlone(12)), ['Dashboard', 'Portfolio 12'], []],
  ['ends on another portfolio', take(portfolioAlone(13)), ['Dashboard', 'Portfolio 13'], ['portfolio']],
  [
    'ends on another tab of the portfolio',
    take(portfolioAlone(12, { defaultManagedTab: 'projections' })),
    ['Dashboard', 'Portfolio 12 projections'],
    ['portfolio'],
  ],
  ['ends on the other tab', take(tabAlone('ETFRangeScreen')), ['ETFRange'], []],
  [
    'is left by a link',
    () => reset([dashboard, page(12)]),
    ['Dashboard', 'Portfolio 12'],
    ['dashboard', 'portfolio'],
  ],
])('a journey that %s draws only these anew', async (_, move, place, anew) => {
  await moveOn(move)
  // A set keeps the order of insertion, so the expected names must stand in the order of mounting.
  expect([getPlace(), [...made]]).toEqual([place, anew])
})
