import { api } from '../client/api'
import type { AssetClass, Id } from '../records/common'
import type {
  Security,
  SecurityHistory,
  SecurityTotalReturns,
  SentCollectionGroup,
} from '../records/securities'

/** A minus sorts downwards. */
export type SecurityOrdering = 'ter' | '-ter' | 'estimated_yield' | '-estimated_yield'

/** What the client has chosen in the filters of the ETF range. Null stands for any value and isn't sent. */
export type SecurityFilters = {
  /** Without a value the platform sorts by relevance. */
  ordering?: (SecurityOrdering | null)[]
  asset_class?: AssetClass[]
  dividends_type?: (Security['dividends_type'] | null)[]
  provider?: string[]
  hedged?: (boolean | null)[]
  esg?: (boolean | null)[]
}

export interface SecurityQuery extends SecurityFilters {
  search?: string | null
  collection_id?: Id | null
}

/** ETFs. */
export const SecuritiesApi = {
  /**
   * All ETFs, or those that a search finds. The cache holds one answer for each path, so a search would push the
   * whole list out: it skips the cache.
   */
  fetchSecurities: (query?: SecurityQuery) =>
    api.list.get<Security[]>('/securities/', query, { skipsCache: query !== undefined }),
  fetchSecurity: (id: Id) => api.record.get<Security>(`/securities/${id}/`),
  // An ETF without any price yet has neither.
  fetchSecurityHistory: (id: Id) => api.maybeEmpty.get<SecurityHistory>(`/securities/${id}/history/`),
  fetchSecurityTotalReturns: (id: Id) =>
    api.maybeEmpty.get<SecurityTotalReturns>(`/securities/${id}/total-returns/`),
  fetchCollections: () => api.list.get<SentCollectionGroup[]>('/securities/collections/'),
  fetchRecentlyViewed: () => api.record.get<{ securities_ids: Id[] }>('/securities/recently_viewed/'),
  setSecurityAsViewed: (id: Id) => api.post(`/securities/${id}/view/`, undefined, { waitsItsTurn: true }),
}
