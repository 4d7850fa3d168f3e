import { getIOBatchStatus } from '@/store'
import { loadForPress } from '../io/loadForPress'
import { useAppSelector } from '../io/useAppSelector'
import type { Load } from '../io/useIO'
import type { Loaded } from './useKeyedLoad'
import { useKeyedLoad } from './useKeyedLoad'

/** Pull to refresh: loads whether or not the data are fresh. */
export const useRefreshFetch = (load: (how: Load) => Promise<Loaded>, key: string) => {
  const isRefreshFetching = useAppSelector((state) => getIOBatchStatus(state, key)?.refreshing ?? false)
  const run = useKeyedLoad(key, 'refreshing')
  return { isRefreshFetching, handleRefresh: () => run(() => loadForPress(load)) }
}
