export type { RestrictionType } from './families/orders'
export type { FlowEntry, FlowEvent, FlowName, FlowReport, FlowScreen } from './flows'
export type { Route, RouteGroup, RouteTable } from './groups'
export type { StackEntry } from './navigation'
export {
  afterNavigation,
  dashboard,
  goBack,
  isAboveTabs,
  leaveTunnels,
  loginPage,
  navigate,
  navigationRef,
  navigationSettled,
  push,
  reset,
  watchShownScreen,
  watchShownStack,
} from './navigation'
export type {
  AuthRoutes,
  DebugMenuRoutes,
  EntitiesRoutes,
  FlowEvents,
  NavigatorName,
  NestedRoutes,
  ParamsArgument,
  RootRoutes,
  ScreenProps,
  TabRoutes,
  TunnelsRoutes,
} from './routes'
