export {
  getBatchFailures,
  getCache,
  getDataLoadedStatus,
  getIOBatchStatus,
  getLastFetchedAt,
  isBatchOutdated,
  isBatchRunning,
} from './selectors'
export type { BatchStatus, NetworkCacheEntry } from './slice'
export { NetworkActions, reducer } from './slice'
