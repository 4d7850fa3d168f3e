import { fetchPortfolioIO } from '@/store'
import { useAppDispatch } from '../io/useAppDispatch'
import { useNotificationIO } from '../notifications/useNotificationIO'

/** A plan may switch AutoInvest on, which the portfolio and its panels tell. Settles with the portfolio. */
export const useAutoInvestReload = () => {
  const dispatch = useAppDispatch()
  const { fetchPanelsIO } = useNotificationIO()
  return (portfolioId: number) => {
    fetchPanelsIO({ scope: 'PORTFOLIO', portfolio_id: portfolioId })
    return dispatch(fetchPortfolioIO({ portfolioId }))
  }
}
