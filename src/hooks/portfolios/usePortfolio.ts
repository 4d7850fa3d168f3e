import type { PortfolioChanges } from '@/api'
import { session } from '@/services'
import { getPortfolio, PortfolioActions } from '@/store'
import { useAppStore } from '../io/useAppStore'
import { useNotificationIO } from '../notifications/useNotificationIO'
import { usePortfolioIO } from './usePortfolioIO'

/** What a client changes on a portfolio that is there. */
export const usePortfolio = () => {
  const appStore = useAppStore()
  const { updatePortfolioIO, deletePortfolioIO } = usePortfolioIO()
  const { fetchPanelsIO } = useNotificationIO()

  const updatePortfolio = async ({ portfolioId, data }: { portfolioId: number; data: PortfolioChanges }) => {
    await updatePortfolioIO({ portfolioId, data })
    fetchPanelsIO({ scope: 'PORTFOLIO', portfolio_id: portfolioId })
  }

  /** Every list is without it at once; one that can't be deleted comes back. */
  const deletePortfolio = async ({ portfolioId }: { portfolioId: number }) => {
    const startedIn = session.current()
    const find = () => getPortfolio(appStore.getState(), portfolioId)
    const portfolio = find()
    appStore.dispatch(PortfolioActions.removePortfolio({ portfolioId }))
    const answer = await deletePortfolioIO({ portfolioId })
    if (answer.error && portfolio && !find() && session.current() === startedIn)
      appStore.dispatch(PortfolioActions.setPortfolio({ portfolio }))
    return answer
  }

  return { updatePortfolio, deletePortfolio }
}
