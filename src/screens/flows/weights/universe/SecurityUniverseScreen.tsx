import { useAppSelector } from '@/hooks'
import { SecurityUniverseScreenContent } from '@/screens/main'
import type { ScreenProps } from '@/services'
import { getParameters } from '@/store'
import { BottomReviewPanel } from './BottomReviewPanel'
import { useSecurityUniverse } from './useSecurityUniverse'

/** The whole range, to pick the ETFs of a portfolio from. It opens with the search that the journey has brought. */
export const SecurityUniverseScreen = ({ route }: ScreenProps<'SecurityUniverseScreen'>) => {
  const { portfolioId } = route.params
  const { searchQuery, searchFilters } = useAppSelector(getParameters)
  const { handleCancel, handlePressSecurity, handlePressCollection, handleReview } =
    useSecurityUniverse(portfolioId)
  return (
    <SecurityUniverseScreenContent
      showDraftPortfolio
      initialSearchState={{ searchQuery, searchFilters }}
      onCancel={handleCancel}
      onCollectionPress={handlePressCollection}
      onSecurityPress={handlePressSecurity}
      renderFooter={() => <BottomReviewPanel portfolioId={portfolioId} onPress={handleReview} />}
    />
  )
}
