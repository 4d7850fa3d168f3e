import type { Portfolio } from '@/api'
import {
  useAppDispatch,
  useFocusFetch,
  useNotificationIO,
  usePendingOrderIO,
  usePortfolioEventsIO,
  usePortfolioHistoryIO,
  usePortfolioSecuritiesIO,
  useRefreshFetch,
  useSavingsPlanIO,
} from '@/hooks'
import { fetchPortfolioIO } from '@/store'
import { getPageKey } from './getPageKey'

/** Loads what the page shows: when the client comes to it, unless that is fresh, and when they pull it down. */
export const useRefreshPortfolio = ({ id: portfolioId }: Portfolio) => {
  const dispatch = useAppDispatch()
  const { fetchPanelsIO } = useNotificationIO()
  const { fetchSavingsPlanIO } = useSavingsPlanIO()
  const { fetchPortfolioEventsIO } = usePortfolioEventsIO()
  const { fetchPortfolioSecuritiesIO } = usePortfolioSecuritiesIO()
  const { fetchPendingOrdersIO } = usePendingOrderIO()
  const { fetchPortfolioDIYHistoryIO } = usePortfolioHistoryIO()

  const load = () =>
    Promise.all([
      dispatch(fetchPortfolioIO({ portfolioId })),
      fetchPanelsIO({ scope: 'PORTFOLIO', portfolio_id: portfolioId }),
      fetchSavingsPlanIO(),
      fetchPortfolioEventsIO(portfolioId),
      fetchPortfolioSecuritiesIO({ portfolioId }),
      fetchPendingOrdersIO(),
      fetchPortfolioDIYHistoryIO({ portfolioId }),
    ])

  const key = getPageKey(portfolioId)
  useFocusFetch(load, key)
  return useRefreshFetch(load, key)
}
