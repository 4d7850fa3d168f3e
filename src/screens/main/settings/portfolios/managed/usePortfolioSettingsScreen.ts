/*
 * Decides whether a portfolio's questionnaire can be retaken, and starts the flow for it. Both
 * conditions must hold: an unlocked portfolio whose answers are still unsettled gives canRetake
 * false.
 */
import { usePortfolioAnswersState } from '@/components'
import type { Load } from '@/hooks'
import { useAppDispatch, useAppSelector, useIO } from '@/hooks'
import { fetchPortfolioIO, getPortfolio, isLock, NavigationActions } from '@/store'

export const usePortfolioSettingsScreen = (portfolioId: number) => {
  const dispatch = useAppDispatch()
  const { runLoad } = useIO()
  const isLockedPortfolio = useAppSelector((state) => isLock(getPortfolio(state, portfolioId)))
  const { isSettled } = usePortfolioAnswersState(portfolioId)
  return {
    isLockedPortfolio,
    // A load that lands during the retake would empty the answers given so far.
    canRetake: !isLockedPortfolio && isSettled,
    // The lock is read from the portfolio itself, so loading that one portfolio is enough to
    // update it.
    refreshLock: (how: Load) => runLoad(fetchPortfolioIO, { portfolioId }, how),
    handleRetake: () =>
      dispatch(
        NavigationActions.setFlow({
          flowName: 'portfolio-retake-questionnaire',
          parameters: { portfolioId },
        }),
      ),
  }
}
