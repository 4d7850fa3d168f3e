import { defaultErrorMessage } from '@/api'
import { NotificationService, session, wait } from '@/services'
import { getPortfolio, isCash, NetworkActions } from '@/store'
import { getAnalyticsKey } from '../analytics/getAnalyticsKey'
import { useClientIO } from '../client/useClientIO'
import { useAppStore } from '../io/useAppStore'
import { useOrderList } from '../pendingOrders/useOrderList'
import { usePortfolioIO } from '../portfolios/usePortfolioIO'
import { usePortfolioSecuritiesIO } from '../portfolios/usePortfolioSecuritiesIO'

/** Milliseconds for which the client reads that the change was made: a failure in its place would deny that. */
const readingTime = 4000

const silently = { showError: false }

export const useMoneyReload = () => {
  const { dispatch, getState } = useAppStore()
  const { fetchPortfoliosIO } = usePortfolioIO()
  const { fetchPortfolioSecuritiesIO } = usePortfolioSecuritiesIO()
  const { loadOrders } = useOrderList()
  const { fetchClientAllowancesIO } = useClientIO()

  const reload = async (portfolioIds: number[]) => {
    const isSignedOut = session.watch()
    const withETFs = [...new Set(portfolioIds)].filter((id) => !isCash(getPortfolio(getState(), id)))
    const answers = await Promise.all([
      fetchPortfoliosIO(silently),
      ...withETFs.map((portfolioId) => fetchPortfolioSecuritiesIO({ portfolioId }, silently)),
      loadOrders(silently),
      fetchClientAllowancesIO(silently),
    ])
    if (answers.every(({ error }) => !error)) return
    await wait(readingTime)
    if (!isSignedOut()) NotificationService.showError(defaultErrorMessage)
  }

  /**
   * Loads, side by side, all figures that moving money into, out of or within these portfolios can have touched.
   * There is nothing to wait for.
   */
  const reloadAfterMoney = (...portfolioIds: number[]) => {
    reload(portfolioIds)
    // They name the balance too, and are loaded when the client next looks at them.
    for (const id of portfolioIds) dispatch(NetworkActions.setIOBatchOutdated({ key: getAnalyticsKey(id) }))
  }

  return { reloadAfterMoney }
}
