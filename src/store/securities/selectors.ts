import type { Collection, CollectionGroup, Security } from '@/api'
import { createAppSelector, getId, getString } from '../createAppSelector'
import type { RootState } from '../types'

export const getSecurities = (state: RootState) => state.securities.items
export const getSecurityProviders = (state: RootState) => state.securities.providers
/** Ids, the last viewed first. */
export const getRecentlyViewed = (state: RootState) => state.securities.recentlyViewed

export const getVisibleSecurities = createAppSelector([getSecurities], (securities) =>
  securities.filter((security) => security.is_visible_in_universe),
)

/** For lists of many rows that each look up their ETF. */
export const getSecuritiesById = createAppSelector(
  [getSecurities],
  (securities): ReadonlyMap<number, Security> =>
    new Map(securities.map((security) => [security.id, security])),
)

export const getSecurity = (state: RootState, id: number) => getSecuritiesById(state).get(id)

/** The groups of collections. One that came without its ETFs is left out, and takes nothing else with it. */
export const getSecurityCollections = createAppSelector(
  [({ securities }: RootState) => securities.collections],
  (groups) =>
    groups.flatMap((group): CollectionGroup[] => {
      const collections = (group.collections ?? []).filter((collection): collection is Collection =>
        Boolean(collection.security_ids),
      )
      return collections.length > 0 ? [{ ...group, collections }] : []
    }),
)

const has = (id: number) => (group: CollectionGroup) =>
  group.collections.some((collection) => collection.id === id)

/** Group after group; a collection of two groups comes twice. */
const getAllCollections = createAppSelector([getSecurityCollections], (groups) =>
  groups.flatMap((group) => group.collections),
)

export const getCollectionGroupsByLayout = createAppSelector(
  [getSecurityCollections, getString],
  (groups, layout) => groups.filter((group) => group.layout === layout),
)

export const getCollection = (state: RootState, id: number) =>
  getAllCollections(state).find((collection) => collection.id === id)

export const getCollectionBySlug = (state: RootState, slug: string) =>
  getAllCollections(state).find((collection) => collection.slug === slug)

export const getCollections = createAppSelector(
  [getAllCollections, (_state: RootState, ids: number[]) => ids],
  (collections, ids) => collections.filter((collection) => ids.includes(collection.id)),
)

export const getCollectionGroupByCollectionId = (state: RootState, id: number) =>
  getSecurityCollections(state).find(has(id))

/** The full record of an ETF that was opened. */
export const getSecurityDetails = (state: RootState, id: number) => state.securities.detailedItems[id]

/** The collections that an ETF's page names: those shown as tiles. */
export const getSecurityVisibleCollections = createAppSelector(
  [(state: RootState) => state.securities.detailedItems, getSecurityCollections, getId],
  (details, groups, id) =>
    (details[id]?.collections ?? []).filter(
      (collection) => groups.find(has(collection.id))?.layout === 'blocks',
    ),
)

export const getSecurityHistory = (state: RootState, id: number) => state.securities.securityHistories[id]

export const getSecurityTotalReturn = (state: RootState, id: number) =>
  state.securities.securityTotalReturns[id]
