/*
 * Returns a press handler that reports `cancel` for the given screen, at once or, if the draft has
 * changed, by way of `askToLeave`.
 */
import { useFlowReport, usePortfolioDraftSecurity } from '@/hooks'
import { askToLeave } from './askToLeave'

/** "Cancel" in the header. */
export const useCancelEditing = (
  screen: 'SecurityUniverseScreen' | 'AllocationWeightsScreen' | 'DIYPortfolioReviewScreen',
  portfolioId: number,
) => {
  const { isDraftPortfolioChanged } = usePortfolioDraftSecurity(portfolioId)
  const report = useFlowReport(screen)
  const leave = () => {
    report('cancel')
  }

  // The draft is compared at the press, so edits made since the last render count.
  return () => (isDraftPortfolioChanged() ? askToLeave(leave) : leave())
}
