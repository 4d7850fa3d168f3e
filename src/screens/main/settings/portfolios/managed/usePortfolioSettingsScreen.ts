import { usePortfolioAnswersState } from '@/components'
import { useAppDispatch, useAppSelector } from '@/hooks'
import { getPortfolio, isLock, NavigationActions } from '@/store'

export const usePortfolioSettingsScreen = ({ portfolioId }: { portfolioId: number }) => {
  const dispatch = useAppDispatch()
  const isLockedPortfolio = useAppSelector((state) => isLock(getPortfolio(state, portfolioId)))
  const { isSettled } = usePortfolioAnswersState(portfolioId)
  return {
    isLockedPortfolio,
    // A load that lands during the retake would empty the answers given so far.
    canRetake: !isLockedPortfolio && isSettled,
    handleRetake: () =>
      dispatch(
        NavigationActions.setFlow({
          flowName: 'portfolio-retake-questionnaire',
          parameters: { portfolioId },
        }),
      ),
  }
}
