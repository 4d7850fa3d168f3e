// biome-ignore-all lint/suspicious/noEmptyInterface: the families fill them
import type { NavigatorScreenParams } from '@react-navigation/native'

// One table for each navigator: the parameters of its screens. Every file in `families/` adds its own screens
// to these interfaces, so a new family changes nothing here.

/** For whoever is signed out, or still has to pass the second step of the login. */
export interface AuthRoutes {}

/** The screens of the guided journeys. */
export interface TunnelsRoutes {}

/** The detail screens that open over the tabs. */
export interface EntitiesRoutes {}

export interface DebugMenuRoutes {}

/** The screens that lie on the root stack itself. */
export interface RootScreens {}

/** What each screen of a journey can report when the client is done with it. */
export interface FlowEvents {}

export type TabRoutes = {
  ETFRangeScreen: undefined
  DashboardScreen: undefined
  MoreScreen: undefined
}

// Through `Pick`: the navigation library takes no interface for a list of routes.
export type RootRoutes = Pick<RootScreens, keyof RootScreens> & {
  Auth: NavigatorScreenParams<AuthRoutes> | undefined
  Main: NavigatorScreenParams<TabRoutes> | undefined
  Tunnels: NavigatorScreenParams<TunnelsRoutes> | undefined
  Entities: NavigatorScreenParams<EntitiesRoutes> | undefined
  DebugMenuNavigator: NavigatorScreenParams<DebugMenuRoutes> | undefined
}

/** The screens of each navigator. Two of them may hold different screens of one name. */
export interface NestedRoutes {
  Root: RootScreens
  Auth: AuthRoutes
  Main: TabRoutes
  Tunnels: TunnelsRoutes
  Entities: EntitiesRoutes
  DebugMenuNavigator: DebugMenuRoutes
}

export type NavigatorName = keyof NestedRoutes

type ScreenName<In extends NavigatorName> = In extends unknown ? keyof NestedRoutes[In] & string : never

/** The last argument, which may be left out when the screen does without parameters. */
export type ParamsArgument<Params> = undefined extends Params ? [params?: Params] : [params: Params]

type ParamsOf<Name, In extends NavigatorName> = In extends unknown
  ? NestedRoutes[In][Name & keyof NestedRoutes[In]]
  : never

/** The props of a screen that a navigator draws. Name the navigator where two hold a screen of this name. */
export interface ScreenProps<Name extends ScreenName<In>, In extends NavigatorName = NavigatorName> {
  route: { key: string; name: Name; params: ParamsOf<Name, In> }
}
