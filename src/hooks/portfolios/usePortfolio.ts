import { session } from '@/services'
import { PortfolioActions } from '@/store'
import { useAppStore } from '../io/useAppStore'
import { useNotificationIO } from '../notifications/useNotificationIO'
import type { PortfolioUpdate } from './usePortfolioIO'
import { usePortfolioIO } from './usePortfolioIO'

/** Changes and deletes an existing portfolio. */
export const usePortfolio = () => {
  const appStore = useAppStore()
  const { updatePortfolioIO, deletePortfolioIO } = usePortfolioIO()
  const { fetchPanelsIO } = useNotificationIO()

  const updatePortfolio = async (update: PortfolioUpdate) => {
    const answer = await updatePortfolioIO(update)
    fetchPanelsIO({ scope: 'PORTFOLIO', portfolio_id: update.portfolioId })
    return answer
  }

  /** Deletes a portfolio. It leaves every list at once, and comes back to its place if it can't be deleted. */
  const deletePortfolio = async ({ portfolioId }: { portfolioId: number }) => {
    const isSignedOut = session.watch()
    const getItems = () => appStore.getState().portfolio.items
    const before = getItems()
    const at = before.findIndex(({ id }) => id === portfolioId)
    appStore.dispatch(PortfolioActions.removePortfolio({ portfolioId }))

    const answer = await deletePortfolioIO({ portfolioId })
    const items = getItems()
    // Without an answer a reload may have brought it back already.
    const isMissing = at >= 0 && !items.some(({ id }) => id === portfolioId)
    if (answer.error && isMissing && !isSignedOut()) {
      const portfolios = [...items.slice(0, at), before[at]!, ...items.slice(at)]
      appStore.dispatch(PortfolioActions.setPortfolios({ portfolios }))
    }
    return answer
  }

  return { updatePortfolio, deletePortfolio }
}
