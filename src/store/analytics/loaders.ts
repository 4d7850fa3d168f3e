import type { HoldingKind } from '@/api'
import { AnalyticsApi } from '@/api'
import { createLoader } from '../loader'
import { AnalyticsActions } from './slice'

/** Without a portfolio: the whole account. */
export interface OfAccount {
  portfolio_id?: number
}

/** In which companies, regions and sectors the client's money lies. */
export const loadBreakdown = createLoader((query: OfAccount) => ({
  call: () => AnalyticsApi.fetchPortfolioAnalyticsData(query),
  store: (data) => AnalyticsActions.setPortfolioData({ ...query, data }),
}))

/** One holding, region or sector. */
export const loadHolding = createLoader(
  ({ id, type, ...query }: OfAccount & { id: number; type: HoldingKind }) => ({
    call: () => AnalyticsApi.fetchHoldingAnalyticsData(type, id, query),
    store: (holding) => AnalyticsActions.setHoldingData({ ...query, id, type, holding }),
  }),
)
