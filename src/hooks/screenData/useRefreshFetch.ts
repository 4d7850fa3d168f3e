import { getIOBatchStatus } from '@/store'
import { useAppSelector } from '../io/useAppSelector'
import { useKeyedLoad } from './useKeyedLoad'

/** Pull to refresh: loads whether or not the data are fresh. */
export const useRefreshFetch = (load: () => Promise<unknown>, key: string) => {
  const isRefreshFetching = useAppSelector((state) => getIOBatchStatus(state, key)?.refreshing ?? false)
  return { isRefreshFetching, handleRefresh: useKeyedLoad(key, 'refreshing', load) }
}
