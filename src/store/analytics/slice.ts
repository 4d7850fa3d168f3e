import type { PayloadAction } from '@reduxjs/toolkit'
import { createSlice } from '@reduxjs/toolkit'
import type { Breakdown, DraftSliceDetail, HoldingKind, SliceDetail } from '@/api'
import { paintEntries, paintPortfolios } from './colours'

type Painted<Entry> = Entry & { color: string }

/** A holding, region or sector and the ETFs behind it, each with its colour in the charts. */
export interface HoldingAnalytics extends Omit<SliceDetail, 'portfolios'> {
  portfolios: Record<string, Painted<SliceDetail['portfolios'][string][number]>[]>
}

export interface DraftHoldingAnalytics extends Omit<DraftSliceDetail, 'securities'> {
  securities: Painted<DraftSliceDetail['securities'][number]>[]
}

interface HoldingId {
  id: number
  type: HoldingKind
  /** Absent for the whole account. */
  portfolioId?: number
}

/** Regions, sectors and holdings have ids of their own; each portfolio has its own figures of them. */
export const getHoldingKey = ({ id, type, portfolioId }: HoldingId) => `${type}/${id}/${portfolioId ?? 'all'}`

/** May have no fields when there is nothing to break down. */
type AnyBreakdown = Partial<Breakdown>

/** A breakdown is undefined until it has loaded. */
interface AnalyticsState {
  /** The whole account. */
  full?: AnyBreakdown
  portfolios: Record<number, AnyBreakdown | undefined>
  securities: Record<number, AnyBreakdown | undefined>
  presets: Record<number, AnyBreakdown | undefined>
  /** The allocation being edited. */
  draftSecurities?: AnyBreakdown
  hasDraftFailed: boolean
  // Both are keyed by `getHoldingKey`.
  holdings: Record<string, HoldingAnalytics | undefined>
  draftHoldings: Record<string, DraftHoldingAnalytics | undefined>
}

const initialState: AnalyticsState = {
  full: undefined,
  portfolios: {},
  securities: {},
  presets: {},
  draftSecurities: undefined,
  hasDraftFailed: false,
  holdings: {},
  draftHoldings: {},
}

export const { reducer, actions: AnalyticsActions } = createSlice({
  name: 'analytics',
  initialState,
  reducers: {
    setPortfolioData: (state, { payload }: PayloadAction<{ data: AnyBreakdown; portfolio_id?: number }>) => {
      if (payload.portfolio_id === undefined) state.full = payload.data
      else state.portfolios[payload.portfolio_id] = payload.data
    },
    setSecurityData: (state, { payload }: PayloadAction<{ data: AnyBreakdown; security_id: number }>) => {
      state.securities[payload.security_id] = payload.data
    },
    setPresetData: (state, { payload }: PayloadAction<{ data: AnyBreakdown; preset_id: number }>) => {
      state.presets[payload.preset_id] = payload.data
    },
    setDraftSecuritiesData: (state, { payload }: PayloadAction<{ data: Breakdown }>) => {
      state.draftSecurities = payload.data
      // An answer without its lists is none.
      state.hasDraftFailed = payload.data.equities === undefined
    },
    failDraft: (state) => {
      state.hasDraftFailed = state.draftSecurities?.equities === undefined
    },
    setHoldingData: (
      state,
      {
        payload,
      }: PayloadAction<{ holding: SliceDetail; id: number; type: HoldingKind; portfolio_id?: number }>,
    ) => {
      const { holding, id, type, portfolio_id: portfolioId } = payload
      const portfolios = paintPortfolios(holding.portfolios)
      state.holdings[getHoldingKey({ id, type, portfolioId })] = { ...holding, portfolios }
    },
    setDraftHoldingData: (
      state,
      { payload }: PayloadAction<{ holding_id: number; type: HoldingKind; data: DraftSliceDetail }>,
    ) => {
      const { holding_id: id, type, data } = payload
      state.draftHoldings[getHoldingKey({ id, type })] = {
        ...data,
        securities: paintEntries(data.securities),
      }
    },
    clearDraft: (state) => {
      state.draftSecurities = undefined
      state.hasDraftFailed = false
      state.draftHoldings = {}
    },
  },
})
