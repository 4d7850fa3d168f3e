import { Alert } from '@/device'
import { useFlowReport, usePortfolioDraftSecurity } from '@/hooks'

/** "Cancel" in the header: weights that aren't saved are given up only when the client says so. */
export const useCancelEditing = (
  screen: 'AllocationWeightsScreen' | 'DIYPortfolioReviewScreen',
  portfolioId: number,
) => {
  const { isDraftPortfolioChanged } = usePortfolioDraftSecurity(portfolioId)
  const report = useFlowReport(screen)
  const leave = () => {
    report('cancel')
  }

  return () => {
    if (!isDraftPortfolioChanged()) return leave()
    Alert.alert('Your portfolio changes have not been saved.', '', [
      { text: 'Cancel', style: 'cancel' },
      { text: 'OK', style: 'default', onPress: leave },
    ])
  }
}
