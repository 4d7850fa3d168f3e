import type { CollectionGroup } from '@/api'
import { NavigationActions, SecurityActions, stateAfter } from '@/store'
import { getETFRangeAnalyticsEventParams, getItemCategory } from './origin'

const groups = [
  { layout: 'featured', slug: 'partners', collections: [{ id: 1, slug: 'ashdown' }] },
  { layout: 'blocks', slug: 'industries-and-sectors', collections: [{ id: 2, slug: 'energy' }] },
  { layout: 'blocks', slug: 'themes', collections: [{ id: 3, slug: '' }] },
] as CollectionGroup[]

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
