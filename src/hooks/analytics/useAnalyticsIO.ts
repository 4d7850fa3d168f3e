import type { HoldingKind } from '@/api'
import { AnalyticsApi } from '@/api'
import { toNumber } from '@/services'
import { AnalyticsActions, getDraftPortfolio, loadBreakdown, loadHolding } from '@/store'
import { useAppStore } from '../io/useAppStore'
import type { Load } from '../io/useIO'
import { useIO } from '../io/useIO'

interface OfSlice {
  id: number
  type: HoldingKind
  portfolio_id?: number
}

interface OfDraft {
  /** The allocation being edited; weights in percent. */
  securities: { security_id: number; weight: number }[]
  portfolio_id?: number
}

/** The companies, regions and sectors in which portfolios, ETFs, presets and the allocation being edited invest. */
export const useAnalyticsIO = () => {
  const { isIO, runIO, runLoad } = useIO()
  const appStore = useAppStore()

  /**
   * Whether these are still the weights being edited: the client may have changed or left them before the answer
   * came.
   */
  const isCurrent = (securities: OfDraft['securities']) => {
    const draft = getDraftPortfolio(appStore.getState())
    return (
      draft.length === securities.length &&
      draft.every(({ security_id, draft_weight }) =>
        securities.some((sent) => sent.security_id === security_id && sent.weight === toNumber(draft_weight)),
      )
    )
  }

  /** Without a portfolio: of the whole account. */
  const fetchPortfolioAnalyticsDataIO = (query: { portfolio_id?: number } = {}, load?: Load) =>
    runLoad(loadBreakdown, query, load)

  const fetchSecurityAnalyticsDataIO = (query: { security_id: number }, load?: Load) =>
    runIO(() => AnalyticsApi.fetchSecurityAnalyticsData(query), {
      ...load,
      store: (data) => AnalyticsActions.setSecurityData({ ...query, data }),
    })

  const fetchPresetAnalyticsDataIO = (query: { preset_id: number }, load?: Load) =>
    runIO(() => AnalyticsApi.fetchPresetAnalyticsData(query), {
      ...load,
      store: (data) => AnalyticsActions.setPresetData({ ...query, data }),
    })

  const fetchDraftSecuritiesAnalyticsDataIO = ({ securities, portfolio_id }: OfDraft) =>
    runIO(() => AnalyticsApi.fetchSecuritiesAnalyticsData(securities, portfolio_id), {
      store: (data) => (isCurrent(securities) ? AnalyticsActions.setDraftSecuritiesData({ data }) : []),
      onFailure: () => isCurrent(securities) && appStore.dispatch(AnalyticsActions.failDraft()),
    })

  /** One holding, region or sector: in a portfolio, or in the whole account without one. */
  const fetchHoldingAnalyticsDataIO = (slice: OfSlice, load?: Load) => runLoad(loadHolding, slice, load)

  const fetchDraftHoldingAnalyticsDataIO = ({ id, type, securities, portfolio_id }: OfSlice & OfDraft) =>
    runIO(() => AnalyticsApi.fetchSecuritiesHoldingAnalyticsData(type, id, securities, portfolio_id), {
      store: (data) =>
        isCurrent(securities) ? AnalyticsActions.setDraftHoldingData({ holding_id: id, type, data }) : [],
    })

  return {
    isIO,
    fetchPortfolioAnalyticsDataIO,
    fetchSecurityAnalyticsDataIO,
    fetchPresetAnalyticsDataIO,
    fetchDraftSecuritiesAnalyticsDataIO,
    fetchHoldingAnalyticsDataIO,
    fetchDraftHoldingAnalyticsDataIO,
  }
}
