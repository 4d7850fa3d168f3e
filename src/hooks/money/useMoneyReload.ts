import { getPortfolio, isCash, loadPendingOrders, NetworkActions } from '@/store'
import { useClientIO } from '../client/useClientIO'
import { useAppStore } from '../io/useAppStore'
import { useIO } from '../io/useIO'
import { useNotificationIO } from '../notifications/useNotificationIO'
import { usePortfolioIO } from '../portfolios/usePortfolioIO'
import { usePortfolioPropertiesIO } from '../portfolios/usePortfolioPropertiesIO'
import { usePortfolioSecuritiesIO } from '../portfolios/usePortfolioSecuritiesIO'

export const useMoneyReload = () => {
  const { dispatch, getState } = useAppStore()
  const { fetchPortfoliosIO } = usePortfolioIO()
  const { fetchPortfolioSecuritiesIO } = usePortfolioSecuritiesIO()
  const { fetchPortfolioOnboardingProgressIO } = usePortfolioPropertiesIO()
  const { runLoad } = useIO()
  const { fetchClientStatsIO, fetchClientAllowancesIO } = useClientIO()
  const { fetchPanelsIO } = useNotificationIO()

  /**
   * Loads, side by side, the figures and notices that moving money into, out of or within these portfolios can have
   * touched. There is nothing to wait for. Charts and analytics follow by themselves, where they show: the new figures
   * of the portfolios outdate them.
   */
  const reloadAfterMoney = (...portfolioIds: number[]) => {
    dispatch(NetworkActions.setTransactionsOutdated())
    fetchPortfoliosIO()
    runLoad(loadPendingOrders, undefined)
    fetchClientStatsIO()
    fetchClientAllowancesIO()
    // All panels, since one on the dashboard may have asked for this payment.
    fetchPanelsIO()
    for (const portfolioId of new Set(portfolioIds)) {
      if (isCash(getPortfolio(getState(), portfolioId))) continue
      fetchPortfolioSecuritiesIO({ portfolioId })
      // Their next step was this payment or order.
      fetchPortfolioOnboardingProgressIO({ portfolioId })
    }
  }

  return { reloadAfterMoney }
}
