import { watchShownScreen } from '@/services'
import type { FlowParameters } from '@/store'
import { getSecurities, NavigationActions, PortfolioActions } from '@/store'
import { useAppStore } from '../io/useAppStore'
import { useSecurityIO } from '../securities/useSecurityIO'
import { useDraftSecurities } from './useDraftSecurities'

/** Starts a journey on a fresh draft of the portfolio's weights, unless the client has moved on while they loaded. */
export const useBeginEditing = (portfolioId: number) => {
  const { dispatch, getState } = useAppStore()
  const { fetchMissingSecuritiesIO } = useSecurityIO()
  const { makeDraftPortfolio } = useDraftSecurities({ portfolioId })

  return async (
    flowName: 'portfolio-edit-diy-universe' | 'portfolio-edit-diy-weights',
    parameters?: Pick<FlowParameters, 'cancelScreen'>,
  ) => {
    const hasMovedOn = watchShownScreen()
    const [draftSecurities] = await Promise.all([makeDraftPortfolio(), fetchMissingSecuritiesIO()])
    // Without the ETFs, of whose failure a toast has told, the portfolio would seem to hold nothing.
    if (!draftSecurities || getSecurities(getState()).length === 0 || hasMovedOn()) return
    dispatch(PortfolioActions.setDraftSecurities({ draftSecurities }))
    dispatch(NavigationActions.setFlow({ flowName, parameters: { portfolioId, ...parameters } }))
  }
}
