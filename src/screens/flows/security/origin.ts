/*
 * Turns the journey's `collectionId` into the category and the parameters of analytics events.
 */
import type { RootState } from '@/store'
import { getCollection, getCollectionGroupByCollectionId, getParameters } from '@/store'

// Where the client has found the ETF, as analytics events tell it.

const origins: Record<string, { from: string; idName: string } | undefined> = {
  featured: { from: 'featured_partners', idName: 'featured_partner_id' },
  collections: { from: 'collection', idName: 'collection_id' },
  'industries-and-sectors': { from: 'sector', idName: 'sector_id' },
}

export const getItemCategory = (state: RootState) => {
  const { collectionId } = getParameters(state)
  // Compared with null, not by truthiness, so an id of 0 would still be looked up.
  return (collectionId != null && getCollection(state, collectionId)?.slug) || 'all-etfs'
}

export const getETFRangeAnalyticsEventParams = (state: RootState) => {
  const { collectionId, from = 'all_etfs' } = getParameters(state)
  const group = collectionId == null ? undefined : getCollectionGroupByCollectionId(state, collectionId)
  if (!group) return { from }
  // A featured layout wins over the slug. For collection 2 in 'industries-and-sectors' this gives
  // `from: 'sector'` and `sector_id: 2`; an unlisted slug gives just `collection_id`.
  const origin = origins[group.layout === 'featured' ? 'featured' : group.slug]
  return {
    manage_type: 'DIY',
    ...(origin && { from: origin.from }),
    [origin?.idName ?? 'collection_id']: collectionId,
  }
}
