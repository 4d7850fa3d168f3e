import type { HoldingKind } from '@/api'
import { getDraftWeights } from '@/store'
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
    const securities = getDraftWeights(appStore.getState())
    fetchDraftHoldingAnalyticsDataIO({ id: holdingId, type, securities, portfolio_id: portfolioId })
  }

  return { fetchDraftHoldingAnalyticsData }
}
