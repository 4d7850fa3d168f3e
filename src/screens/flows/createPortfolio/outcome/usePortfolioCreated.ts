/*
 * Gives `useCompletion` the way to complete a managed portfolio.
 */
import { useAppStore, usePortfolioCreate } from '@/hooks'
import { getPortfolio } from '@/store'
import { useCompletion } from './useCompletion'

export const usePortfolioCreated = (portfolioId: number) => {
  const { getState } = useAppStore()
  const { completePortfolio } = usePortfolioCreate()
  return useCompletion({
    screen: 'ManagedPortfolioCreatedScreen',
    portfolioId,
    // Reads the portfolio anew on each attempt, so a retry works on its current state.
    complete: () => completePortfolio(getPortfolio(getState(), portfolioId)),
  })
}
