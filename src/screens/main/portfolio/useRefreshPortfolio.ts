import type { Portfolio } from '@/api'
import type { Load, Loaded } from '@/hooks'
import {
  useAnalyticsIO,
  useAppSelector,
  useClientIO,
  useFocusFetch,
  useIO,
  useNotificationIO,
  useOnShow,
  usePendingOrderIO,
  usePortfolioEventsIO,
  usePortfolioHistoryIO,
  usePortfolioMoneyIO,
  usePortfolioPropertiesIO,
  usePortfolioSecuritiesIO,
  useRefreshFetch,
  useSavingsPlanIO,
} from '@/hooks'
import { fetchPortfolioIO, getClient, getPortfolioKey, isClientApproved, isISA } from '@/store'

/** Loads what the page shows: when the client comes to it, unless that is fresh, and when they pull it down. */
export const useRefreshPortfolio = (portfolio: Portfolio) => {
  const { id: portfolioId, manage_type: kind } = portfolio
  const isApproved = useAppSelector((state) => isClientApproved(getClient(state)))
  const { runLoad } = useIO()
  const { fetchClientIO } = useClientIO()
  const { fetchPanelsIO } = useNotificationIO()
  const { fetchSavingsPlanIO } = useSavingsPlanIO()
  const { fetchQuickStartsIO } = usePortfolioMoneyIO()
  const { fetchPortfolioEventsIO } = usePortfolioEventsIO()
  const { fetchPortfolioSecuritiesIO } = usePortfolioSecuritiesIO()
  const { fetchPendingOrdersIO } = usePendingOrderIO()
  const { fetchPortfolioDIYHistoryIO, fetchPortfolioGrowHistoryIO } = usePortfolioHistoryIO()
  const { fetchPortfolioAnalyticsDataIO } = useAnalyticsIO()
  const { fetchPortfolioOnboardingProgressIO, fetchPortfolioISATransferProgressIO } =
    usePortfolioPropertiesIO()

  const loadHoldings = (how?: Load) => [
    fetchPortfolioEventsIO(portfolioId, how),
    fetchPortfolioSecuritiesIO({ portfolioId }, how),
  ]
  const loadsOfKind: Record<Portfolio['manage_type'], (how?: Load) => (Promise<Loaded> | false)[]> = {
    // Its buttons wait for the client's approval, of which the other pages learn by the progress.
    CASH: (how) => [!isApproved && fetchClientIO(how)],
    DIY: (how) => [
      ...loadHoldings(how),
      fetchPendingOrdersIO(how),
      fetchPortfolioDIYHistoryIO({ portfolioId }, how),
    ],
    MANAGED: (how) => [...loadHoldings(how), fetchPortfolioGrowHistoryIO({ portfolioId }, how)],
    SELF_SELECTED: (how) => [
      ...loadHoldings(how),
      fetchPortfolioGrowHistoryIO({ portfolioId }, how),
      fetchPortfolioAnalyticsDataIO({ portfolio_id: portfolioId }, how),
    ],
  }
  const loadPage = (how?: Load) =>
    Promise.all([
      runLoad(fetchPortfolioIO, { portfolioId }, how),
      fetchPanelsIO({ scope: 'PORTFOLIO', portfolio_id: portfolioId }, how),
      fetchSavingsPlanIO(how),
      fetchQuickStartsIO(how),
      ...loadsOfKind[kind](how),
    ])

  // The progress moves on with what the client does elsewhere, so it is never fresh.
  const loadProgress = (how?: Load) =>
    kind !== 'CASH' && fetchPortfolioOnboardingProgressIO({ portfolioId }, how)
  useOnShow(() => loadProgress(), portfolioId)

  const key = getPortfolioKey(portfolioId)
  useFocusFetch(loadPage, key)
  return useRefreshFetch(
    (how) =>
      Promise.all([
        loadPage(how),
        loadProgress(how),
        isISA(portfolio) && kind === 'DIY' && fetchPortfolioISATransferProgressIO({ portfolioId }, how),
      ]),
    key,
  )
}
