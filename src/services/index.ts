export {
  add,
  compare,
  isZero,
  multiply,
  roundDown,
  roundHalfUp,
  subtract,
  sum,
  toFinite,
  toNumber,
} from './decimal'
export {
  BACKEND_DATE_FORMAT,
  convertToDate,
  formatDate,
  formatDateRange,
  formatDateToBackend,
} from './format/dates'
export { formatByPattern } from './format/formatByPattern'
export { formatMinimalPercent } from './format/formatMinimalPercent'
export { formatMoney } from './format/formatMoney'
export { formatNumber } from './format/formatNumber'
export { formatPercent } from './format/formatPercent'
export { formatPhone } from './format/formatPhone'
export { formatName, formatOrdinal, formatText, pluralize } from './format/text'
export { NotificationService } from './NotificationService'
export type {
  AuthRoutes,
  DebugMenuRoutes,
  EntitiesRoutes,
  FlowEvents,
  FlowScreen,
  NestedRoutes,
  RestrictionType,
  RootRoutes,
  Screen,
  ScreenProps,
  StackEntry,
  TabRoutes,
  TunnelsRoutes,
} from './navigation'
export {
  afterNavigation,
  goBack,
  navigate,
  navigationRef,
  navigationSettled,
  push,
  reset,
  resetThen,
} from './navigation'
export { prefetchImages } from './prefetchImages'
export { StoreService } from './StoreService'
export { SecurityService } from './security/SecurityService'
export { session } from './session'
export type { BuildSettings, Endpoints, Environment } from './settings'
export { getEndpoints } from './settings'
