import type { HoldingKind } from '@/api'
import { getDraftWeights, getPortfolio, isNew } from '@/store'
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
  const { isIO, fetchDraftSecuritiesAnalyticsDataIO, fetchDraftHoldingAnalyticsDataIO } = useAnalyticsIO()

  /**
   * In which companies, regions and sectors the allocation being edited invests, beside the saved one if there is
   * any.
   */
  const fetchDraftAnalyticsData = (portfolioId: number) => {
    const state = appStore.getState()
    return fetchDraftSecuritiesAnalyticsDataIO({
      securities: getDraftWeights(state),
      portfolio_id: isNew(getPortfolio(state, portfolioId)) ? undefined : portfolioId,
    })
  }

  /** One holding, region or sector of the allocation being edited. Doesn't wait for the answer. */
  const fetchDraftHoldingAnalyticsData = async ({ holdingId, portfolioId, type }: DraftHolding) => {
    const securities = getDraftWeights(appStore.getState())
    fetchDraftHoldingAnalyticsDataIO({ id: holdingId, type, securities, portfolio_id: portfolioId })
  }

  return { isIO, fetchDraftAnalyticsData, fetchDraftHoldingAnalyticsData }
}
