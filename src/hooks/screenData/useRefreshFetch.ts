import { getFollowedPortfolioIds, getIOBatchStatus, NetworkActions } from '@/store'
import { loadForPress } from '../io/loadForPress'
import { useAppSelector } from '../io/useAppSelector'
import { useAppStore } from '../io/useAppStore'
import type { Load } from '../io/useIO'
import type { Loaded } from './useKeyedLoad'
import { useKeyedLoad } from './useKeyedLoad'

/**
 * Pull to refresh: loads whether or not the data are fresh. So do the other pages about the same portfolios, once they
 * show: a rebalance leaves the figures that would tell of it as they were.
 */
export const useRefreshFetch = (load: (how: Load) => Promise<Loaded>, key: string) => {
  const { dispatch, getState } = useAppStore()
  const isRefreshFetching = useAppSelector((state) => getIOBatchStatus(state, key)?.refreshing ?? false)
  const run = useKeyedLoad(key, 'refreshing')

  const refresh = (how: Load) => {
    const portfolioIds = getFollowedPortfolioIds(getState(), key)
    dispatch(NetworkActions.setFiguresOutdated({ portfolioIds }))
    return load(how)
  }
  return { isRefreshFetching, handleRefresh: () => run(() => loadForPress(refresh)) }
}
