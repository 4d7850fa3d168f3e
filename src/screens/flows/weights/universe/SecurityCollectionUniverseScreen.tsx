import { useAppSelector, useBackBlocker } from '@/hooks'
import { SecurityCollectionScreenContent } from '@/screens/main'
import type { ScreenProps } from '@/services'
import { goBack, push } from '@/services'
import { getPortfolio } from '@/store'
import { BottomReviewPanel } from './BottomReviewPanel'
import { useSecurityUniverse } from './useSecurityUniverse'

/** One collection, to pick the ETFs of a portfolio from. */
export const SecurityCollectionUniverseScreen = ({
  route,
}: ScreenProps<'SecurityCollectionUniverseScreen'>) => {
  const { collectionId, portfolioId } = route.params
  const portfolio = useAppSelector((state) => getPortfolio(state, portfolioId))
  const list = useSecurityUniverse(portfolioId, collectionId)
  // The back button leads back as ever. A swipe would leave the whole journey, and lose the ETFs picked so far.
  useBackBlocker(true, goBack)
  if (!portfolio) return null
  return (
    <SecurityCollectionScreenContent
      showDraftPortfolio
      collectionId={collectionId}
      onCollectionPress={(id) =>
        push('Tunnels', 'SecurityCollectionUniverseScreen', { collectionId: id, portfolioId })
      }
      onSecurityPress={(securityId) => list.handlePressSecurity({ securityId })}
      onPressFullRange={list.handlePressFullRange}
      onCancel={list.handleCancel}
      renderFooter={() => <BottomReviewPanel portfolioId={portfolioId} onPress={list.handleReview} />}
    />
  )
}
