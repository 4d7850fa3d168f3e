export type { AppState, AppTheme, OnFido } from './app'
export {
  AppActions,
  fetchAppVersionsIO,
  getAPIDeprecationStatus,
  getAppTheme,
  getBackgroundStatus,
  getFetchingByType,
  getHighlighting,
  getLastRefreshTime,
  getMinimalBuildNumber,
  getOnFidoPhoto,
  getRecommendedAppVersion,
  getSkippedAppVersions,
  isFetching,
} from './app'
export type { AuthFactor, AuthState } from './auth'
export {
  AuthActions,
  fetch2FADetailsIO,
  fetch2FARequestsIO,
  fetchAuthFactorsIO,
  get2FAConfirmationData,
  get2FASetupToken,
  getAuthFactors,
  getScope,
  is2FASetupNeeded,
  isAuthorized,
  isFullyAuthorized,
  isLogout,
  setup2FAIO,
} from './auth'
export type { ClientSlice, SignUpErrors, StoredAllowances, StoredClient } from './client'
export {
  ClientActions,
  getClient,
  getClientStats,
  getISAAllowance,
  getPromocodeStatus,
  getSIPPAllowance,
  getSignUpErrors,
  is2FAEnabled,
  isClientApproved,
  isClientBusiness,
  isClientCompleted,
  isClientInClosing,
  isClientIndividual,
  isClientNew,
  isClientNotCompleted,
} from './client'
export type { CompanyState } from './company'
export { CompanyActions, getCompany } from './company'
export { createAppSelector, getId, getOptionalId, getSecondId, getString } from './createAppSelector'
export type { StoreLinks } from './links'
export { createLoader } from './loader'
export type { FlowParameters, FlowRequest, FlowState } from './navigation'
export {
  getCurrentEvent,
  getCurrentFlow,
  getCurrentScreen,
  getParameters,
  NavigationActions,
} from './navigation'
export type { BatchStatus, NetworkCacheEntry, NetworkState } from './network'
export { getCache, getDataLoadedStatus, getIOBatchStatus, getLastFetchedAt, NetworkActions } from './network'
export type { AppDispatch, AppStore, RootState } from './types'
