import { api } from '../client/api'
import type {
  AssetClass,
  CollectionGroup,
  Id,
  Security,
  SecurityHistory,
  SecurityTotalReturns,
} from '../records'

/** Filters of the ETF range; null counts as absent. */
export interface SecurityQuery {
  search?: string | null
  collection_id?: Id | null
  /** A minus sorts downwards; without a value the platform sorts by relevance. */
  ordering?: ('ter' | '-ter' | 'estimated_yield' | '-estimated_yield' | null)[] | null
  asset_class?: AssetClass[] | null
  dividends_type?: Security['dividends_type'] | null
  provider?: string | null
  hedged?: boolean | null
  esg?: boolean | null
}

/** ETFs. */
export const SecuritiesApi = {
  fetchSecurities: (query: SecurityQuery = {}) => api.get<Security[]>('/securities/', query),
  fetchSecurity: (id: Id) => api.get<Security>(`/securities/${id}/`),
  fetchSecurityHistory: (id: Id) => api.get<SecurityHistory>(`/securities/${id}/history/`),
  fetchSecurityTotalReturns: (id: Id) => api.get<SecurityTotalReturns>(`/securities/${id}/total-returns/`),
  fetchCollections: () => api.get<CollectionGroup[]>('/securities/collections/'),
  fetchRecentlyViewed: () => api.get<{ securities_ids: Id[] }>('/securities/recently_viewed/'),
  setSecurityAsViewed: (id: Id) => api.post(`/securities/${id}/view/`),
}
