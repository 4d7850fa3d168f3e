import type { Security } from '@/api'
import { SecuritiesApi } from '@/api'
import { loadRecentlyViewed, SecurityActions } from '@/store'
import type { Load } from '../io/useIO'
import { useIO } from '../io/useIO'

interface OfSecurity {
  securityId: number
}

/** The history is loaded by a call of its own. In the record it would be stored a second time. */
const withoutHistory = ({ history, stats, ...security }: Security & { history?: unknown; stats?: unknown }) =>
  security as Security

/** One ETF, and those that the client looked at last. */
export const useSecurityIO = () => {
  const { isIO, runIO, runLoad } = useIO()

  const fetchSecurityDetailsIO = ({ securityId }: OfSecurity, load?: Load) =>
    runIO(() => SecuritiesApi.fetchSecurity(securityId), {
      ...load,
      pick: withoutHistory,
      store: (detailedSecurity) => SecurityActions.setSecurityDetails({ detailedSecurity }),
    })

  const fetchSecurityHistoryIO = ({ securityId }: OfSecurity, load?: Load) =>
    runIO(() => SecuritiesApi.fetchSecurityHistory(securityId), {
      ...load,
      store: (history) => SecurityActions.setSecurityHistory({ securityId, history }),
    })

  const fetchSecurityTotalReturnsIO = ({ securityId }: OfSecurity, load?: Load) =>
    runIO(() => SecuritiesApi.fetchSecurityTotalReturns(securityId), {
      ...load,
      store: (totalReturn) => SecurityActions.setSecurityTotalReturn({ securityId, totalReturn }),
    })

  const fetchRecentlyViewedIO = (load?: Load) => runLoad(loadRecentlyViewed, undefined, load)

  /** The client hasn't asked for this, so they hear of no failure. */
  const setSecurityAsViewedIO = ({ securityId }: OfSecurity, load?: Load) =>
    runIO(() => SecuritiesApi.setSecurityAsViewed(securityId), {
      showError: false,
      thenReload: () => fetchRecentlyViewedIO(load),
    })

  return {
    isFetching: isIO,
    fetchSecurityDetailsIO,
    fetchSecurityHistoryIO,
    fetchSecurityTotalReturnsIO,
    fetchRecentlyViewedIO,
    setSecurityAsViewedIO,
  }
}
