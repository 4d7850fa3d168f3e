import { api } from '../client/api'
import type { Id } from '../records/common'
import type { Breakdown, DraftSliceDetail, SliceDetail } from '../records/securities'

export type HoldingKind = 'HOLDING' | 'REGION' | 'SECTOR'

/** A draft allocation: shares in percent. */
type Draft = { security_id: Id; weight: number }[]

const forPortfolio = (portfolioId?: Id) => (portfolioId ? `?portfolio_id=${portfolioId}` : '')

/** May have no fields when there is nothing to break down. */
const fetchBreakdown = (query: object) => api.maybeEmpty.get<Partial<Breakdown>>('analytics/full/', query)

/** The companies, regions and sectors in which portfolios, ETFs and presets invest. */
export const AnalyticsApi = {
  /** Without a portfolio: the whole account. */
  fetchPortfolioAnalyticsData: (query: { portfolio_id?: Id }) => fetchBreakdown(query),
  fetchSecurityAnalyticsData: (query: { security_id: Id }) => fetchBreakdown(query),
  fetchPresetAnalyticsData: (query: { preset_id: Id }) => fetchBreakdown(query),
  fetchHoldingAnalyticsData: (type: HoldingKind, id: Id, query: { portfolio_id?: Id } = {}) =>
    api.record.get<SliceDetail>(`/analytics/by_type/${type}/${id}/`, query),
  fetchSecuritiesAnalyticsData: (draft: Draft, portfolioId?: Id) =>
    api.record.post<Breakdown>(`analytics/by_securities/${forPortfolio(portfolioId)}`, draft),
  fetchSecuritiesHoldingAnalyticsData: (type: HoldingKind, id: Id, draft: Draft, portfolioId?: Id) =>
    api.record.post<DraftSliceDetail>(
      `analytics/by_securities/by_type/${type}/${id}/${forPortfolio(portfolioId)}`,
      draft,
    ),
}
