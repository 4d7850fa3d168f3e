import type { HoldingKind } from '@/api'
import { toNumber } from '@/services'
import { getDraftPortfolio } from '@/store'
import { useAppStore } from '../io/useAppStore'
import { useAnalyticsIO } from './useAnalyticsIO'

interface DraftHolding {
  holdingId: number
  /** Absent for a portfolio that is still being made. */
  portfolioId?: number
  type: HoldingKind
}

export const useAnalytics = () => {
  const appStore = useAppStore()
  const { fetchDraftHoldingAnalyticsDataIO } = useAnalyticsIO()

  /** One holding, region or sector of the allocation being edited. Doesn't wait for the answer. */
  const fetchDraftHoldingAnalyticsData = async ({ holdingId, portfolioId, type }: DraftHolding) => {
    const securities = getDraftPortfolio(appStore.getState()).map(({ security_id, draft_weight }) => ({
      security_id,
      weight: toNumber(draft_weight),
    }))
    fetchDraftHoldingAnalyticsDataIO({ id: holdingId, type, securities, portfolio_id: portfolioId })
  }

  return { fetchDraftHoldingAnalyticsData }
}
