import type { NavigationState, PartialState } from '@react-navigation/native'
import { CommonActions, createNavigationContainerRef, StackActions } from '@react-navigation/native'
import { crash } from '@/device'
import type { NestedRoutes, RootRoutes } from './routes'

export const navigationRef = createNavigationContainerRef<RootRoutes>()

type Root = keyof NestedRoutes

/** One screen inside a root route, with its parameters. */
export type Screen<R extends Root = Root> = {
  [Name in keyof NestedRoutes[R]]: undefined extends NestedRoutes[R][Name]
    ? { name: Name; params?: NestedRoutes[R][Name] }
    : { name: Name; params: NestedRoutes[R][Name] }
}[keyof NestedRoutes[R]]

/** A root route of a whole stack, with the screens that lie in it; the last one shows. */
export type StackEntry = { [R in Root]: { root: R; screens: Screen<R>[] } }[Root]

/** The last argument, which may be left out when the screen does without parameters. */
type Given<Parameters> = undefined extends Parameters ? [params?: Parameters] : [params: Parameters]

const guarded = (act: () => void) => {
  if (!navigationRef.isReady()) return
  try {
    act()
  } catch (error) {
    crash.captureException(error)
  }
}

/** Returns to the screen when it lies in the stack already, else opens it. Before the container is ready: nothing. */
export const navigate = <R extends Root, Name extends keyof NestedRoutes[R] & string>(
  root: R,
  screen: Name,
  ...[params]: Given<NestedRoutes[R][Name]>
) =>
  guarded(() =>
    navigationRef.dispatch(CommonActions.navigate(root, { screen, params, pop: true }, { pop: true })),
  )

/** Opens another copy of the screen on top, whatever lies below. */
export const push = <R extends Root, Name extends keyof NestedRoutes[R] & string>(
  root: R,
  screen: Name,
  ...[params]: Given<NestedRoutes[R][Name]>
) => guarded(() => navigationRef.dispatch(StackActions.push(root, { screen, params })))

/** Replaces the whole root stack. A route that the mounted navigators don't have is ignored. */
export const reset = (stack: StackEntry[]) =>
  guarded(() => {
    const routes = stack.map(({ root, screens }) => ({
      name: root,
      state: { index: screens.length - 1, routes: screens } as PartialState<NavigationState>,
    }))
    navigationRef.dispatch(CommonActions.reset({ index: routes.length - 1, routes }))
  })

export const goBack = () => guarded(() => navigationRef.dispatch(CommonActions.goBack()))

let waiting: (() => void)[] = []

/**
 * Acts once the container has told of its next change. A reset ends the running journey at that moment,
 * so what starts a journey after a reset has to wait for it.
 */
export const afterNavigation = (act: () => void) => {
  waiting.push(act)
}

/** Called by the container after it has handled a change of its state. */
export const navigationSettled = () => {
  const acts = waiting
  waiting = []
  for (const act of acts) act()
}
