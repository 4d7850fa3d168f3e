import { useAppSelector } from '@/hooks'
import { SecurityCollectionScreenContent } from '@/screens/main'
import type { ScreenProps } from '@/services'
import { push } from '@/services'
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
