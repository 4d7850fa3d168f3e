import type { Breakdown, HoldingKind } from '@/api'
import { sum } from '@/services'
import { getPortfolios } from '../portfolio/selectors'
import type { RootState } from '../types'
import { getHoldingKey } from './slice'

/** Stands for a breakdown that has never loaded. */
const nothing: Partial<Breakdown> = {}
const noSlices: Breakdown['regions'] = []
const noEquities: Breakdown['equities'] = []
const noTypes: Breakdown['equity_types'] = {}

/** Of one portfolio, or of the whole account without an id. */
export const getPortfolioAnalytics = ({ analytics }: RootState, portfolioId?: number): Partial<Breakdown> =>
  (portfolioId === undefined ? analytics.full : analytics.portfolios[portfolioId]) ?? nothing

/** One that came without a field is known all the same: there is nothing to break down. */
export const isBreakdownMissing = (breakdown: Partial<Breakdown>) => breakdown === nothing

/** What is broken down, in pounds. When that is nothing, only the portfolios may tell. */
export const getAnalysedBalance = (state: RootState, portfolioId?: number) =>
  getPortfolioAnalytics(state, portfolioId).total_value ??
  sum(
    getPortfolios(state)
      .filter(({ id }) => portfolioId === undefined || id === portfolioId)
      .map(({ current_balance }) => current_balance),
  )

export const getPortfolioRegionsAnalytics = (state: RootState, portfolioId?: number) =>
  getPortfolioAnalytics(state, portfolioId).regions ?? noSlices

export const getPortfolioSectorsAnalytics = (state: RootState, portfolioId?: number) =>
  getPortfolioAnalytics(state, portfolioId).sectors ?? noSlices

export const getPortfolioHoldingsAnalytics = (state: RootState, portfolioId?: number) =>
  getPortfolioAnalytics(state, portfolioId).equities ?? noEquities

export const getPortfolioEquityTypesAnalytics = (state: RootState, portfolioId?: number) =>
  getPortfolioAnalytics(state, portfolioId).equity_types ?? noTypes

export const getSecurityAnalytics = (state: RootState, securityId: number) =>
  state.analytics.securities[securityId]

export const getSecurityHoldingsAnalytics = (state: RootState, securityId: number) =>
  getSecurityAnalytics(state, securityId)?.equities ?? noEquities

export const getSecurityRegionsAnalytics = (state: RootState, securityId: number) =>
  getSecurityAnalytics(state, securityId)?.regions ?? noSlices

export const getSecuritySectorsAnalytics = (state: RootState, securityId: number) =>
  getSecurityAnalytics(state, securityId)?.sectors ?? noSlices

export const getPresetAnalytics = (state: RootState, presetId: number): Partial<Breakdown> =>
  state.analytics.presets[presetId] ?? nothing

export const getPresetHoldingsAnalytics = (state: RootState, presetId: number) =>
  getPresetAnalytics(state, presetId).equities ?? noEquities

export const getPresetRegionsAnalytics = (state: RootState, presetId: number) =>
  getPresetAnalytics(state, presetId).regions ?? noSlices

export const getPresetSectorsAnalytics = (state: RootState, presetId: number) =>
  getPresetAnalytics(state, presetId).sectors ?? noSlices

/** Of the allocation being edited. */
export const getDraftSecuritiesAnalytics = ({ analytics }: RootState) => analytics.draftSecurities ?? nothing

export const hasDraftAnalyticsFailed = (state: RootState) => state.analytics.hasDraftFailed

interface HoldingQuery {
  id?: number
  type?: HoldingKind
}

/** A holding, region or sector: within one portfolio, or across all of them without a `portfolioId`. */
export const getHoldingAnalytics = (
  state: RootState,
  { id, type, portfolioId }: HoldingQuery & { portfolioId?: number },
) =>
  id === undefined || type === undefined
    ? null
    : (state.analytics.holdings[getHoldingKey({ id, type, portfolioId })] ?? null)

export const getDraftHoldingAnalytics = (state: RootState, { id, type }: HoldingQuery) =>
  id === undefined || type === undefined
    ? null
    : (state.analytics.draftHoldings[getHoldingKey({ id, type })] ?? null)
