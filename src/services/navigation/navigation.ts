import { CommonActions, createNavigationContainerRef, StackActions } from '@react-navigation/native'
import { crash } from '@/device'
import { session } from '../session'
import type { Routes } from './keepPages'
import { keepPages } from './keepPages'
import type { NavigatorName, NestedRoutes, ParamsArgument, RootRoutes } from './routes'

export const navigationRef = createNavigationContainerRef<RootRoutes>()

/** One screen of a navigator, with its parameters. */
export type Screen<R extends NavigatorName> = {
  [Name in keyof NestedRoutes[R]]: undefined extends NestedRoutes[R][Name]
    ? { name: Name; params?: NestedRoutes[R][Name] }
    : { name: Name; params: NestedRoutes[R][Name] }
}[keyof NestedRoutes[R]]

/** A root route of a whole stack, with the screens that lie in it; the last one shows. */
export type StackEntry = { [R in NavigatorName]: { root: R; screens: Screen<R>[] } }[NavigatorName]

/** What lies at the bottom of most stacks. */
export const dashboard: StackEntry = { root: 'Main', screens: [{ name: 'DashboardScreen' }] }

/** The page of one portfolio, alone in its stack. */
export const portfolioPage = (params: NestedRoutes['Entities']['PortfolioScreen']): StackEntry => ({
  root: 'Entities',
  screens: [{ name: 'PortfolioScreen', params }],
})

/** Where a login that was given up begins anew, with an empty form. */
export const loginPage: StackEntry = {
  root: 'Auth',
  screens: [{ name: 'WelcomeScreen' }, { name: 'LoginScreen' }],
}

const guarded = (act: () => void) => {
  if (!navigationRef.isReady()) return
  try {
    act()
  } catch (error) {
    crash.captureException(error)
  }
}

/**
 * Returns to the screen when it lies in the stack already, else opens it. Before the container is ready: nothing.
 * "Root" names the root stack itself, here and below.
 */
export const navigate = <R extends NavigatorName, Name extends keyof NestedRoutes[R] & string>(
  root: R,
  screen: Name,
  ...[params]: ParamsArgument<NestedRoutes[R][Name]>
) =>
  guarded(() =>
    navigationRef.dispatch(
      root === 'Root'
        ? CommonActions.navigate(screen, params as object | undefined, { pop: true })
        : CommonActions.navigate(root, { screen, params, pop: true }, { pop: true }),
    ),
  )

/** Opens another copy of the screen on top, whatever lies below. */
export const push = <R extends NavigatorName, Name extends keyof NestedRoutes[R] & string>(
  root: R,
  screen: Name,
  ...[params]: ParamsArgument<NestedRoutes[R][Name]>
) =>
  guarded(() =>
    navigationRef.dispatch(
      root === 'Root'
        ? StackActions.push(screen, params as object | undefined)
        : StackActions.push(root, { screen, params }),
    ),
  )

const toRoutes = ({ root, screens }: StackEntry): Routes =>
  root === 'Root' ? screens : [{ name: root, state: { index: screens.length - 1, routes: screens } }]

/**
 * Replaces the whole root stack. A route that the mounted navigators don't have is ignored. With `keepsPages` a page
 * that is open already stays as the client has left it; else all are made anew.
 */
export const reset = (stack: StackEntry[], { keepsPages = false } = {}) =>
  guarded(() => {
    const wanted = stack.flatMap(toRoutes)
    const routes = keepsPages ? keepPages(wanted, navigationRef.getRootState()?.routes) : wanted
    navigationRef.dispatch(CommonActions.reset({ index: routes.length - 1, routes }))
  })

/** Takes the journeys' screens off the root stack, and what was opened from them. The tabs stay, or come back. */
export const leaveTunnels = () =>
  guarded(() => {
    const stack = navigationRef.getRootState()
    const first = stack?.routes.findIndex(({ name }) => name === 'Tunnels') ?? -1
    if (first === 0) reset([dashboard])
    else if (stack && first > 0)
      navigationRef.dispatch({ ...StackActions.pop(stack.routes.length - first), target: stack.key })
  })

/** Whether the client has opened a page, on which they may be typing. */
export const isAboveTabs = () =>
  navigationRef.isReady() && (navigationRef.getRootState()?.routes.length ?? 0) > 1

export const goBack = () => guarded(() => navigationRef.dispatch(CommonActions.goBack()))

const getShownKey = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined)

/**
 * For code that belongs to no screen. Call it before a wait, and call what it returns afterwards: true means that the
 * client has gone to another screen meanwhile.
 */
export const watchShownScreen = () => {
  const shown = getShownKey()
  return () => getShownKey() !== shown
}

const getShownStack = () =>
  navigationRef.isReady() ? navigationRef.getRootState()?.routes.at(-1)?.key : undefined

/**
 * As `watchShownScreen`, but for the root route that shows. A move to another one counts at once, not only when its
 * screen is drawn.
 */
export const watchShownStack = () => {
  const shown = getShownStack()
  return () => shown !== undefined && getShownStack() !== shown
}

let waiting: (() => void)[] = []

/**
 * Acts once the container has told of its next change. A reset ends the running journey at that moment,
 * so what starts a journey after a reset has to wait for it.
 */
export const afterNavigation = (act: () => void) => {
  waiting.push(act)
}

/**
 * Acts once the stacks of a signed-in client are there, which a journey needs: they are drawn only after the client's
 * new scope is known. Never acts for the next client.
 */
export const onceSignedIn = (act: () => void) => {
  const isSignedOut = session.watch()
  const tryNow = () => {
    if (isSignedOut()) return
    const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined
    if (state?.routeNames.includes('Main')) act()
    else afterNavigation(tryNow)
  }
  tryNow()
}

/** Called by the container after it has handled a change of its state. */
export const navigationSettled = () => {
  const acts = waiting
  waiting = []
  for (const act of acts) act()
}
