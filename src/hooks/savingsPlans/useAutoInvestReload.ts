import { fetchPortfolioIO } from '@/store'
import { useAppDispatch } from '../io/useAppDispatch'
import { useNotificationIO } from '../notifications/useNotificationIO'

/**
 * Reloads the portfolio and its panels after a change of the savings plan, which may have switched AutoInvest on.
 * Waits only for the portfolio.
 */
export const useAutoInvestReload = () => {
  const dispatch = useAppDispatch()
  const { fetchPanelsIO } = useNotificationIO()
  return (portfolioId: number) => {
    fetchPanelsIO({ scope: 'PORTFOLIO', portfolio_id: portfolioId })
    return dispatch(fetchPortfolioIO({ portfolioId }))
  }
}
