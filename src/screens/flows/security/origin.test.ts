/*
 * Checks how the collection in the journey's parameters becomes an analytics category and event
 * parameters. The store is built from real actions, so the selectors run too.
 */
import { NavigationActions, SecurityActions, stateAfter } from '@/store'
import { aCollection, aCollectionGroup } from '@/testing'
import { getETFRangeAnalyticsEventParams, getItemCategory } from './origin'

const groups = [
  aCollectionGroup({
    layout: 'featured',
    slug: 'partners',
    collections: [aCollection({ id: 1, slug: 'ashdown' })],
  }),
  aCollectionGroup({
    slug: 'industries-and-sectors',
    collections: [aCollection({ id: 2, slug: 'energy' })],
  }),
  aCollectionGroup({ slug: 'themes', collections: [aCollection({ id: 3, slug: '' })] }),
]

// Collection 1 counts as featured because of its group's layout, although the slug is 'partners'.
// Collection 3 is in 'themes', which has no origin of its own, so `from` is absent and the id goes
// under `collection_id`.
test.each([
  [null, 'all-etfs', { from: 'all_etfs' }],
  [1, 'ashdown', { manage_type: 'DIY', from: 'featured_partners', featured_partner_id: 1 }],
  [2, 'energy', { manage_type: 'DIY', from: 'sector', sector_id: 2 }],
  [3, 'all-etfs', { manage_type: 'DIY', collection_id: 3 }],
])('an ETF found in collection %s counts under "%s"', (collectionId, category, parameters) => {
  const state = stateAfter(
    SecurityActions.setCollections({ collections: groups }),
    NavigationActions.setFlowParameters({ parameters: { collectionId } }),
  )
  expect(getItemCategory(state)).toBe(category)
  expect(getETFRangeAnalyticsEventParams(state)).toEqual(parameters)
})
