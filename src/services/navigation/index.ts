export type { Screen, StackEntry } from './navigation'
export {
  afterNavigation,
  goBack,
  navigate,
  navigationRef,
  navigationSettled,
  push,
  reset,
} from './navigation'
export type {
  AuthRoutes,
  DebugMenuRoutes,
  EntitiesRoutes,
  FlowEvents,
  FlowScreen,
  NestedRoutes,
  RestrictionType,
  RootRoutes,
  ScreenProps,
  TabRoutes,
  TunnelsRoutes,
} from './routes'
