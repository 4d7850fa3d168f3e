import { watchShownScreen } from '@/services'
import type { FlowParameters } from '@/store'
import { NavigationActions, PortfolioActions, whenKnown } from '@/store'
import { loadForPress } from '../io/loadForPress'
import { useAppDispatch } from '../io/useAppDispatch'
import { useDraftSecurities } from './useDraftSecurities'
import { usePortfolioSecuritiesIO } from './usePortfolioSecuritiesIO'

interface Beginning extends Pick<FlowParameters, 'cancelScreen'> {
  /** Runs once the journey can begin, and calls it off by answering false. */
  onReady?: () => boolean
}

/** Starts a journey on a fresh draft of the portfolio's weights. */
export const useBeginEditing = (portfolioId: number) => {
  const dispatch = useAppDispatch()
  const { makeDraftPortfolio } = useDraftSecurities({ portfolioId })
  const { fetchPortfolioSecuritiesIO } = usePortfolioSecuritiesIO()

  return async (
    flowName: 'portfolio-edit-diy-universe' | 'portfolio-edit-diy-weights',
    { onReady, ...parameters }: Beginning = {},
  ) => {
    const begin = () => {
      if (onReady?.() === false) return
      dispatch(PortfolioActions.setDraftSecurities({ draftSecurities: makeDraftPortfolio() }))
      dispatch(NavigationActions.setFlow({ flowName, parameters: { portfolioId, ...parameters } }))
    }
    // Saving replaces all target weights: those that the draft lacks would be lost, and another device may have set
    // some since the stored list came.
    const hasMovedOn = watchShownScreen()
    const { error } = await loadForPress((how) => fetchPortfolioSecuritiesIO({ portfolioId }, how))
    if (error || hasMovedOn()) return
    await dispatch(whenKnown(['portfolios', 'securities'], begin))
  }
}
