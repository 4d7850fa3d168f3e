import type { FlowParameters } from '@/store'
import { NavigationActions, PortfolioActions, whenKnown } from '@/store'
import { useAppDispatch } from '../io/useAppDispatch'
import { useDraftSecurities } from './useDraftSecurities'

/** Starts a journey on a fresh draft of the portfolio's weights. */
export const useBeginEditing = (portfolioId: number) => {
  const dispatch = useAppDispatch()
  const { makeDraftPortfolio } = useDraftSecurities({ portfolioId })

  return (
    flowName: 'portfolio-edit-diy-universe' | 'portfolio-edit-diy-weights',
    parameters?: Pick<FlowParameters, 'cancelScreen'>,
  ) => {
    const begin = () => {
      dispatch(PortfolioActions.setDraftSecurities({ draftSecurities: makeDraftPortfolio() }))
      dispatch(NavigationActions.setFlow({ flowName, parameters: { portfolioId, ...parameters } }))
    }
    // Needs all holdings, because saving replaces all target weights: those that the draft lacks would be lost.
    return dispatch(whenKnown(['holdings', 'portfolios', 'securities'], begin, { portfolioId }))
  }
}
