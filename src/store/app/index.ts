export { isLockDue, trackActivity } from './activity'
export { fetchAppVersionsIO } from './loaders'
export {
  getAPIDeprecationStatus,
  getAppTheme,
  getBackgroundStatus,
  getFetchingByType,
  getHighlighting,
  getLastRefreshTime,
  getMinimalBuildNumber,
  getOnFido,
  getOnFidoPhoto,
  getRecommendedAppVersion,
  getSkippedAppVersions,
  isFetching,
  isPushSkipping,
} from './selectors'
export type { AppState } from './slice'
export { AppActions, reducer } from './slice'
