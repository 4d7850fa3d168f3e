/*
 * Looks up the collection's slug and group in the store. The slug goes out with the view event;
 * the group decides which event name is returned to the caller, and no press is sent from here.
 */
import { useAppSelector, useOnFocus } from '@/hooks'
import { AnalyticService } from '@/services'
import { getCollection, getCollectionGroupByCollectionId } from '@/store'

const eventsByGroup: Partial<Record<string, string>> = {
  collections: 'etfrange_collection_etf_clicked',
  'industries-and-sectors': 'etfrange_sector_etf_clicked',
}

/** Records each visit, and names the event of a press on one of the collection's ETFs. */
export const useSecurityCollectionAnalyticsEvents = ({ collectionId }: { collectionId: number }) => {
  const slug = useAppSelector((state) => getCollection(state, collectionId)?.slug)
  const group = useAppSelector((state) => getCollectionGroupByCollectionId(state, collectionId))
  useOnFocus(
    () => AnalyticService.trackEvent('view_item_list', slug ? { item_category: slug } : undefined),
    slug,
  )
  // The layout comes before the slug. A group that is neither featured nor in the table gives an
  // undefined event.
  if (group?.layout === 'featured') return { event: 'etfrange_featured_collection_etf_clicked' }
  return { event: group && eventsByGroup[group.slug] }
}
