import type { Portfolio } from '@/api'
import type { Loaded } from '@/hooks'
import {
  getPortfolioKey,
  useAnalyticsIO,
  useAppDispatch,
  useFocusFetch,
  useNotificationIO,
  useOnFocus,
  usePendingOrderIO,
  usePortfolioEventsIO,
  usePortfolioHistoryIO,
  usePortfolioMoneyIO,
  usePortfolioPropertiesIO,
  usePortfolioSecuritiesIO,
  useRefreshFetch,
  useSavingsPlanIO,
} from '@/hooks'
import { fetchPortfolioIO } from '@/store'

/** Loads what the page shows: when the client comes to it, unless that is fresh, and when they pull it down. */
export const useRefreshPortfolio = ({ id: portfolioId, manage_type: kind }: Portfolio) => {
  const dispatch = useAppDispatch()
  const { fetchPanelsIO } = useNotificationIO()
  const { fetchSavingsPlanIO } = useSavingsPlanIO()
  const { fetchQuickStartsIO } = usePortfolioMoneyIO()
  const { fetchPortfolioEventsIO } = usePortfolioEventsIO()
  const { fetchPortfolioSecuritiesIO } = usePortfolioSecuritiesIO()
  const { fetchPendingOrdersIO } = usePendingOrderIO()
  const { fetchPortfolioDIYHistoryIO, fetchPortfolioGrowHistoryIO } = usePortfolioHistoryIO()
  const { fetchPortfolioAnalyticsDataIO } = useAnalyticsIO()
  const { fetchPortfolioOnboardingProgressIO } = usePortfolioPropertiesIO()

  const loadHoldings = () => [
    fetchPortfolioEventsIO(portfolioId),
    fetchPortfolioSecuritiesIO({ portfolioId }),
  ]
  const loadsOfKind: Record<Portfolio['manage_type'], () => Promise<Loaded>[]> = {
    CASH: () => [],
    DIY: () => [...loadHoldings(), fetchPendingOrdersIO(), fetchPortfolioDIYHistoryIO({ portfolioId })],
    MANAGED: () => [...loadHoldings(), fetchPortfolioGrowHistoryIO({ portfolioId })],
    SELF_SELECTED: () => [
      ...loadHoldings(),
      fetchPortfolioGrowHistoryIO({ portfolioId }),
      fetchPortfolioAnalyticsDataIO({ portfolio_id: portfolioId }),
    ],
  }
  const loadPage = () =>
    Promise.all([
      dispatch(fetchPortfolioIO({ portfolioId })),
      fetchPanelsIO({ scope: 'PORTFOLIO', portfolio_id: portfolioId }),
      fetchSavingsPlanIO(),
      fetchQuickStartsIO(),
      ...loadsOfKind[kind](),
    ])

  // The progress moves on with what the client does elsewhere, so it is never fresh.
  const loadProgress = () => kind !== 'CASH' && fetchPortfolioOnboardingProgressIO({ portfolioId })
  useOnFocus(loadProgress, portfolioId)

  const key = getPortfolioKey(portfolioId)
  useFocusFetch(loadPage, key)
  return useRefreshFetch(() => Promise.all([loadPage(), loadProgress()]), key)
}
