export { getCache, getDataLoadedStatus, getIOBatchStatus, getLastFetchedAt } from './selectors'
export type { BatchStatus, NetworkCacheEntry, NetworkState } from './slice'
export { NetworkActions, reducer } from './slice'
