/*
 * Reads a collection, its recommended collections and its ETFs from the store, and derives the
 * shorter preview list from where they overlap.
 */
import { useAppSelector } from '@/hooks'
import { getCollection, getCollections, getSecuritiesById } from '@/store'
import { pickVisible } from '../pickVisible'

/**
 * One shared array, so that the selector gets the same argument on each render while nothing is
 * recommended.
 */
const none: number[] = []

/** A collection with its ETFs. Those that also belong to a collection that it recommends are its preview. */
export const useCollection = ({ collectionId }: { collectionId: number }) => {
  const collection = useAppSelector((state) => getCollection(state, collectionId))
  const securities = useAppSelector(getSecuritiesById)
  const recommendedIds = collection?.recommended_collection_ids ?? none
  const recommended = useAppSelector((state) => getCollections(state, recommendedIds))

  const collectionSecurities = pickVisible(securities, collection?.security_ids)
  const previewIds = new Set(recommended.flatMap(({ security_ids }) => security_ids))
  // Without recommended ids the preview is the whole list. With ETFs 1, 2, 3 and recommended ids 2
  // and 9, it is ETF 2.
  const hasPreview = previewIds.size > 0
  return {
    collection,
    recommended,
    collectionSecurities,
    hasPreview,
    collectionPreviewSecurities: hasPreview
      ? collectionSecurities.filter(({ id }) => previewIds.has(id))
      : collectionSecurities,
  }
}
