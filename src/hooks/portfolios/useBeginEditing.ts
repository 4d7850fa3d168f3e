import { watchShownScreen } from '@/services'
import type { FlowParameters } from '@/store'
import { NavigationActions, PortfolioActions } from '@/store'
import { useAppDispatch } from '../io/useAppDispatch'
import { useDraftSecurities } from './useDraftSecurities'

/** Starts a journey on a fresh draft of the portfolio's weights, unless the client has moved on while they loaded. */
export const useBeginEditing = (portfolioId: number) => {
  const dispatch = useAppDispatch()
  const { makeDraftPortfolio } = useDraftSecurities({ portfolioId })

  return async (
    flowName: 'portfolio-edit-diy-universe' | 'portfolio-edit-diy-weights',
    parameters?: Pick<FlowParameters, 'cancelScreen'>,
  ) => {
    const hasMovedOn = watchShownScreen()
    const draftSecurities = await makeDraftPortfolio()
    if (!draftSecurities || hasMovedOn()) return
    dispatch(PortfolioActions.setDraftSecurities({ draftSecurities }))
    dispatch(NavigationActions.setFlow({ flowName, parameters: { portfolioId, ...parameters } }))
  }
}
