import { defaultErrorMessage } from '@/api'
import { NotificationService, readingTime, session, wait } from '@/services'
import { getPortfolio, isCash, loadPendingOrders, NetworkActions } from '@/store'
import { useClientIO } from '../client/useClientIO'
import { useAppStore } from '../io/useAppStore'
import { useIO } from '../io/useIO'
import { useNotificationIO } from '../notifications/useNotificationIO'
import { usePortfolioIO } from '../portfolios/usePortfolioIO'
import { usePortfolioPropertiesIO } from '../portfolios/usePortfolioPropertiesIO'
import { usePortfolioSecuritiesIO } from '../portfolios/usePortfolioSecuritiesIO'

const silently = { showError: false }

export const useMoneyReload = () => {
  const { dispatch, getState } = useAppStore()
  const { fetchPortfoliosIO } = usePortfolioIO()
  const { fetchPortfolioSecuritiesIO } = usePortfolioSecuritiesIO()
  const { fetchPortfolioOnboardingProgressIO } = usePortfolioPropertiesIO()
  const { runLoad } = useIO()
  const { fetchClientStatsIO, fetchClientAllowancesIO } = useClientIO()
  const { fetchPanelsIO } = useNotificationIO()

  const reload = async (portfolioIds: number[]) => {
    const isSignedOut = session.watch()
    const invested = [...new Set(portfolioIds)].filter((id) => !isCash(getPortfolio(getState(), id)))
    // Their next step was this payment or order. Nobody is told of a failure, as whenever their pages ask for it.
    for (const portfolioId of invested) fetchPortfolioOnboardingProgressIO({ portfolioId }, silently)
    const load = async () => {
      const answers = await Promise.all([
        fetchPortfoliosIO(silently),
        runLoad(loadPendingOrders, undefined, silently),
        fetchClientStatsIO(silently),
        fetchClientAllowancesIO(silently),
        // All panels, since one on the dashboard may have asked for this payment.
        fetchPanelsIO({}, silently),
        ...invested.map((portfolioId) => fetchPortfolioSecuritiesIO({ portfolioId }, silently)),
      ])
      return answers.every(({ error }) => !error)
    }
    if (await load()) return
    // The client may still be about to read that the change was made. Most of what has failed comes at the second try.
    await wait(readingTime)
    if (isSignedOut() || (await load()) || isSignedOut()) return
    NotificationService.showLoadError(defaultErrorMessage)
  }

  /**
   * Loads, side by side, the figures and notices that moving money into, out of or within these portfolios can have
   * touched. There is nothing to wait for. Charts and analytics follow by themselves, where they show: the new figures
   * of the portfolios outdate them.
   */
  const reloadAfterMoney = (...portfolioIds: number[]) => {
    dispatch(NetworkActions.setTransactionsOutdated())
    reload(portfolioIds)
  }

  return { reloadAfterMoney }
}
