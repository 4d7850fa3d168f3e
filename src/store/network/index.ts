export {
  getCache,
  getDataLoadedStatus,
  getIOBatchStatus,
  getLastFetchedAt,
  isBatchOutdated,
  isBatchRunning,
} from './selectors'
export type { BatchStatus, NetworkCacheEntry, NetworkState } from './slice'
export { NetworkActions, reducer } from './slice'
