import type { ScreenProps } from '@/services'
import { SecurityCollectionScreenContent } from './collection/SecurityCollectionScreenContent'
import { useETFRange } from './useETFRange'

/** One collection, for a client who only browses. */
export const SecurityCollectionETFRangeScreen = ({
  route: {
    params: { collectionId },
  },
}: ScreenProps<'SecurityCollectionETFRangeScreen'>) => {
  const { handlePressSecurity, handlePressCollection, handlePressFullRange } = useETFRange()
  return (
    <SecurityCollectionScreenContent
      collectionId={collectionId}
      onSecurityPress={(securityId, searchState) =>
        handlePressSecurity({ securityId, searchState }, collectionId)
      }
      onCollectionPress={handlePressCollection}
      onPressFullRange={handlePressFullRange}
    />
  )
}
