import type { Security } from '@/api'
import { SecuritiesApi } from '@/api'
import { SecurityActions } from '@/store'
import { useIO } from '../io/useIO'

interface OfSecurity {
  securityId: number
}

/** The history is loaded by a call of its own. In the record it would be stored a second time. */
const withoutHistory = ({ history, stats, ...security }: Security & { history?: unknown; stats?: unknown }) =>
  security as Security

/** One ETF, and those that the client looked at last. */
export const useSecurityIO = () => {
  const { isIO, runIO } = useIO()

  const fetchSecurityDetailsIO = ({ securityId }: OfSecurity) =>
    runIO(() => SecuritiesApi.fetchSecurity(securityId), {
      pick: withoutHistory,
      store: (detailedSecurity) => SecurityActions.setSecurityDetails({ detailedSecurity }),
    })

  const fetchSecurityHistoryIO = ({ securityId }: OfSecurity) =>
    runIO(() => SecuritiesApi.fetchSecurityHistory(securityId), {
      store: (history) => SecurityActions.setSecurityHistory({ securityId, history }),
    })

  const fetchSecurityTotalReturnsIO = ({ securityId }: OfSecurity) =>
    runIO(() => SecuritiesApi.fetchSecurityTotalReturns(securityId), {
      store: (totalReturn) => SecurityActions.setSecurityTotalReturn({ securityId, totalReturn }),
    })

  const fetchRecentlyViewedIO = () =>
    runIO(SecuritiesApi.fetchRecentlyViewed, {
      pick: ({ securities_ids }) => securities_ids,
      store: (recentlyViewedIds) => SecurityActions.setRecentlyViewed({ recentlyViewedIds }),
    })

  const setSecurityAsViewedIO = ({ securityId }: OfSecurity) =>
    runIO(() => SecuritiesApi.setSecurityAsViewed(securityId), { thenReload: fetchRecentlyViewedIO })

  return {
    isFetching: isIO,
    fetchSecurityDetailsIO,
    fetchSecurityHistoryIO,
    fetchSecurityTotalReturnsIO,
    fetchRecentlyViewedIO,
    setSecurityAsViewedIO,
  }
}
