export { AppStoreService } from './AppStoreService'
export { AppSyncService } from './AppSyncService'
export type { AddressFields } from './addresses'
export { findCountry, getAddressString, getCurrentAddress } from './addresses'
export { AnalyticService } from './analytics/AnalyticService'
export { AppsFlyerService } from './analytics/AppsFlyerService'
export { CustomerIOService } from './analytics/CustomerIOService'
export { FacebookService } from './analytics/FacebookService'
export { trackPlanInterest } from './analytics/trackPlanInterest'
export { trackPageClick, trackPortfolio, trackReview } from './analytics/trackPortfolio'
export { trackSecurity } from './analytics/trackSecurity'
export { trackTransferClick } from './analytics/trackTransferClick'
export { BiometricAuthService } from './BiometricAuthService'
export {
  add,
  compare,
  isZero,
  multiply,
  percentOf,
  roundDown,
  roundHalfUp,
  subtract,
  sum,
  toFinite,
  toNumber,
} from './decimal'
export type { DateRange } from './format/dates'
export {
  BACKEND_DATE_FORMAT,
  convertToDate,
  formatDate,
  formatDateRange,
  formatDateToBackend,
  parseDate,
  toBackendPeriod,
} from './format/dates'
export { formatByPattern } from './format/formatByPattern'
export { formatMinimalPercent } from './format/formatMinimalPercent'
export { formatMoney } from './format/formatMoney'
export { formatNumber } from './format/formatNumber'
export { formatPercent } from './format/formatPercent'
export { formatPhone } from './format/formatPhone'
export {
  frequencyItems,
  frequencyName,
  frequencyPeriod,
  getPlanMinimum,
  weekDays,
} from './format/frequencies'
export { getFullName, getName } from './format/names'
export { taxYear, transformDate } from './format/taxYear'
export { formatName, formatOrdinal, formatText, pluralize, truncate } from './format/text'
export { afterInteractions, startInteraction } from './interactions'
export { isRecord } from './isRecord'
export { NotificationService } from './NotificationService'
export { AnalyticsPresetTabs } from './navigation/AnalyticsPresetTabs'
export { AnalyticsSummaryTabs } from './navigation/AnalyticsSummaryTabs'
export type { RestrictionType } from './navigation/families/orders'
export type { FlowEntry, FlowEvent, FlowName, FlowReport, FlowScreen } from './navigation/flows'
export type { Route, RouteGroup, RouteTable } from './navigation/groups'
export type { StackEntry } from './navigation/navigation'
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
  onceSignedIn,
  portfolioPage,
  push,
  reset,
  watchShownScreen,
  watchShownStack,
} from './navigation/navigation'
export type { TransactionFilters } from './navigation/openTransactions'
export { getIncomeFilters, getTradeFilters, openTransactions } from './navigation/openTransactions'
export { ReportsTabs } from './navigation/ReportsTabs'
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
} from './navigation/routes'
export { prefetchImages } from './prefetchImages'
export {
  hasTaxResidenceFromGuernsey,
  hasTaxResidenceFromIsleOfMan,
  hasTaxResidenceFromJersey,
  hasTaxResidenceFromUK,
  hasTaxResidenceFromUKTerritory,
  hasTaxResidenceFromUSA,
  SPECIAL_COUNTRIES,
} from './residence'
export { StoreService } from './StoreService'
export type { SheetHandle, SystemSheetName, SystemSheets } from './SystemSheetService'
export { SystemSheetService } from './SystemSheetService'
export { SecurityService } from './security/SecurityService'
export { session } from './session'
export { getEndpoints } from './settings/getEndpoints'
export type { BuildSettings, Endpoints, Environment } from './settings/types'
export { getSettingsAnswers } from './settingsAnswers'
export { TourService } from './TourService'
export { getRetryPause, isRecent, navigationRenderDelay, readingTime, wait, waitForReload } from './timing'
export { getBuildNumber, getVersion, getVersionNumber } from './version'
