import { defaultErrorMessage } from '@/api'
import { NotificationService, readingTime, session, wait } from '@/services'
import { getPortfolio, isCash, isDIY, isSelfSelected, loadPendingOrders, NetworkActions } from '@/store'
import { getAnalyticsKey } from '../analytics/getAnalyticsKey'
import { useAnalyticsIO } from '../analytics/useAnalyticsIO'
import { useClientIO } from '../client/useClientIO'
import { useAppStore } from '../io/useAppStore'
import { useIO } from '../io/useIO'
import { useNotificationIO } from '../notifications/useNotificationIO'
import { usePortfolioHistoryIO } from '../portfolios/usePortfolioHistoryIO'
import { usePortfolioIO } from '../portfolios/usePortfolioIO'
import { usePortfolioSecuritiesIO } from '../portfolios/usePortfolioSecuritiesIO'

const silently = { showError: false }

export const useMoneyReload = () => {
  const { dispatch, getState } = useAppStore()
  const { fetchPortfoliosIO } = usePortfolioIO()
  const { fetchPortfolioSecuritiesIO } = usePortfolioSecuritiesIO()
  const { runLoad } = useIO()
  const { fetchClientStatsIO, fetchClientAllowancesIO } = useClientIO()
  const { fetchPortfolioDIYHistoryIO, fetchPortfolioGrowHistoryIO } = usePortfolioHistoryIO()
  const { fetchPortfolioAnalyticsDataIO } = useAnalyticsIO()
  const { fetchPanelsIO } = useNotificationIO()

  /** What a portfolio's page shows beside its balance. */
  const loadPage = (portfolioId: number) => {
    const portfolio = getPortfolio(getState(), portfolioId)
    if (isCash(portfolio)) return []
    const fetchChartIO = isDIY(portfolio) ? fetchPortfolioDIYHistoryIO : fetchPortfolioGrowHistoryIO
    return [
      fetchPortfolioSecuritiesIO({ portfolioId }, silently),
      fetchChartIO({ portfolioId }, silently),
      ...(isSelfSelected(portfolio)
        ? [fetchPortfolioAnalyticsDataIO({ portfolio_id: portfolioId }, silently)]
        : []),
    ]
  }

  const reload = async (portfolioIds: number[]) => {
    const isSignedOut = session.watch()
    const answers = await Promise.all([
      fetchPortfoliosIO(silently),
      runLoad(loadPendingOrders, undefined, silently),
      fetchClientStatsIO(silently),
      fetchClientAllowancesIO(silently),
      // All panels, since one on the dashboard may have asked for this payment.
      fetchPanelsIO({}, silently),
      ...[...new Set(portfolioIds)].flatMap(loadPage),
    ])
    if (answers.every(({ error }) => !error)) return
    // The client may still be about to read that the change was made.
    await wait(readingTime)
    if (!isSignedOut()) NotificationService.showLoadError(defaultErrorMessage)
  }

  /**
   * Loads, side by side, all figures and notices that moving money into, out of or within these portfolios can have
   * touched. There is nothing to wait for.
   */
  const reloadAfterMoney = (...portfolioIds: number[]) => {
    reload(portfolioIds)
    // The analytics, also the whole account's, name the balance too, and are loaded when the client next looks at them.
    for (const id of [...portfolioIds, undefined])
      dispatch(NetworkActions.setIOBatchOutdated({ key: getAnalyticsKey(id) }))
  }

  return { reloadAfterMoney }
}
