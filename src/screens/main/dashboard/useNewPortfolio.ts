import type { Wrapper } from '@/api'
import { useAppDispatch, useAppSelector } from '@/hooks'
import { AnalyticService } from '@/services'
import { getETFPortfolios, NavigationActions, PortfolioActions } from '@/store'

export const useNewPortfolio = () => {
  const dispatch = useAppDispatch()

  const handleNewPortfolio = (regulatoryType?: Wrapper) => {
    dispatch(PortfolioActions.clearDraftPortfolio())
    dispatch(
      NavigationActions.setFlow({
        flowName: 'portfolio-create',
        screen: 'DashboardScreen',
        parameters: { regulatoryType },
      }),
    )
    AnalyticService.trackEvent('add_portfolio_clicked', { regulatory_type: regulatoryType })
  }

  return {
    /** Each section then offers the first portfolio, in place of the link at the top. */
    isOnlyCashPortfolios: useAppSelector((state) => getETFPortfolios(state).length === 0),
    handleNewPortfolio,
  }
}
