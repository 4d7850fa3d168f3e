import type { SentCollectionGroup } from '@/api'
import { SecuritiesApi } from '@/api'
import { prefetchImages } from '@/services'
import { createLoader } from '../loader'
import { toProviders } from './providers'
import { SecurityActions } from './slice'

/** The whole ETF universe. */
export const fetchSecuritiesIO = createLoader(() => ({
  call: () => SecuritiesApi.fetchSecurities(),
  store: (securities, getState) =>
    securities === getState().securities.items
      ? []
      : [
          SecurityActions.setSecurities({ securities }),
          SecurityActions.setProviders({ providers: toProviders(securities) }),
        ],
}))

/** So that the ETF tab opens with its pictures. */
const prefetchPictures = (groups: SentCollectionGroup[]) =>
  prefetchImages(
    groups
      .flatMap((group) => group.collections ?? [])
      .flatMap(({ icon, logo, background_small, background_full }) => [
        icon,
        logo,
        background_small,
        background_full,
      ]),
  )

/** The ETFs that the client looked at last. */
export const loadRecentlyViewed = createLoader(() => ({
  call: SecuritiesApi.fetchRecentlyViewed,
  pick: ({ securities_ids }) => securities_ids,
  store: (recentlyViewedIds) => SecurityActions.setRecentlyViewed({ recentlyViewedIds }),
}))

/** Fails in silence, since it runs at every start, also before sign-in. */
export const fetchCollectionsIO = createLoader(() => ({
  call: () => SecuritiesApi.fetchCollections(),
  store: (collections, getState) => {
    if (collections === getState().securities.collections) return []
    prefetchPictures(collections)
    return SecurityActions.setCollections({ collections })
  },
  isMinor: true,
}))
