import type { PayloadAction } from '@reduxjs/toolkit'
import { createSlice } from '@reduxjs/toolkit'
import type {
  IncomePoint,
  ISATransfer,
  ISATransferResult,
  OnboardingState,
  Portfolio,
  PortfolioSecurity,
  PresetPerformancePoint,
  QuickStart,
  SharingData,
  SIPPTransfer,
  TradeEvent,
} from '@/api'
import { withEntry } from '../withEntry'
import { isQuickStartActive } from './predicates'
import type {
  DraftSecurity,
  Outdated,
  PortfolioHistory,
  PortfolioState,
  QuickStartDraft,
  StoredPreset,
} from './state'
import { initialState } from './state'
import type { TargetWeight } from './withTargets'
import { withTargets } from './withTargets'

type ForPortfolio<Fields> = PayloadAction<{ portfolioId: number } & Fields>
type ForHolding<Fields> = ForPortfolio<{ securityId: number } & Fields>
type Onboarding = { onboarding: { state: OnboardingState } }

/** Replaces the entry that matches in its place, or adds a new one at the end. */
const put = <Entry>(entries: Entry[], entry: Entry, matches: (candidate: Entry) => boolean) => {
  const at = entries.findIndex(matches)
  if (at < 0) entries.push(entry)
  else entries[at] = entry
}

const getHoldingEvents = (state: PortfolioState, portfolioId: number) => {
  state.buySellEvents[portfolioId] ??= {}
  state.buySellEvents[portfolioId].securities ??= {}
  return state.buySellEvents[portfolioId].securities
}

export const { reducer, actions: PortfolioActions } = createSlice({
  name: 'portfolio',
  initialState,
  reducers: {
    setPortfolios: (state, { payload }: PayloadAction<{ portfolios: Portfolio[] }>) => {
      state.items = payload.portfolios
      state.outdated = {}
    },
    setPortfolio: (state, { payload: { portfolio } }: PayloadAction<{ portfolio: Portfolio }>) => {
      state.items = withEntry(state.items, portfolio)
      delete state.outdated[portfolio.id]
    },
    /**
     * After a change that may have altered the record, such as its preset: the portfolio counts as not known until it
     * has loaded again.
     */
    setPortfolioOutdated: (state, { payload }: ForPortfolio<Outdated>) => {
      state.outdated[payload.portfolioId] = { failureText: payload.failureText }
    },
    removePortfolio: (state, { payload }: ForPortfolio<object>) => {
      state.items = state.items.filter(({ id }) => id !== payload.portfolioId)
    },
    /** Ignored for a portfolio that isn't listed. */
    setPortfolioDisplay: (state, { payload }: ForPortfolio<{ portfolioDisplay: Portfolio['display'] }>) => {
      const portfolio = state.items.find(({ id }) => id === payload.portfolioId)
      if (portfolio) portfolio.display = payload.portfolioDisplay
    },
    /** The client needn't be asked for the transfer any more. */
    closeISAPanel: (state, { payload }: ForPortfolio<object>) => {
      const portfolio = state.items.find(({ id }) => id === payload.portfolioId)
      if (portfolio?.isa) portfolio.isa.transferring_in_process = false
    },
    /** Takes the public link away. */
    endSharing: (state, { payload }: ForPortfolio<object>) => {
      const portfolio = state.items.find(({ id }) => id === payload.portfolioId)
      if (portfolio) portfolio.share_url = null
    },

    setOutline: (state, { payload }: ForPortfolio<{ outline: SharingData }>) => {
      state.outlines[payload.portfolioId] = payload.outline
    },

    setPresets: (state, { payload }: PayloadAction<{ presets: StoredPreset[] }>) => {
      state.presets = payload.presets
    },
    setPresetHistoryData: (
      state,
      { payload }: PayloadAction<{ presetId: number; history: PresetPerformancePoint[] }>,
    ) => {
      state.preset_histories[payload.presetId] = payload.history
    },

    setHistoryData: (state, { payload }: ForPortfolio<{ history: PortfolioHistory }>) => {
      state.histories[payload.portfolioId] = payload.history
    },
    setPortfolioContributionsVisibility: (state, { payload }: ForPortfolio<{ visible: boolean }>) => {
      state.contributions[payload.portfolioId] = payload.visible
    },

    setPortfolioEvents: (state, { payload }: ForPortfolio<{ events: TradeEvent[] }>) => {
      const { portfolioId, events } = payload
      state.buySellEvents[portfolioId] = { ...state.buySellEvents[portfolioId], events }
    },
    changePortfolioEventsVisible: (state, { payload }: ForPortfolio<{ visible: boolean }>) => {
      const { portfolioId, visible } = payload
      state.buySellEvents[portfolioId] = { ...state.buySellEvents[portfolioId], visible }
    },
    /** Also hides the events on the chart, which may have been shown before. */
    setPortfolioSecurityEvents: (state, { payload }: ForHolding<{ events: TradeEvent[] }>) => {
      getHoldingEvents(state, payload.portfolioId)[payload.securityId] = { events: payload.events }
    },
    setPortfolioSecurityEventsVisibility: (state, { payload }: ForHolding<{ visible: boolean }>) => {
      const { securityId, visible } = payload
      const events = getHoldingEvents(state, payload.portfolioId)
      events[securityId] = { ...events[securityId], visible }
    },

    setPortfoliosSecurities: (
      state,
      { payload }: PayloadAction<{ portfolioId: number; securities: PortfolioSecurity[] }[]>,
    ) => {
      for (const { portfolioId, securities } of payload) state.securities[portfolioId] = securities
    },
    /** The platform has saved new target weights of the whole portfolio: trading can go on at once. */
    saveTargetWeights: (state, { payload }: ForPortfolio<{ targets: TargetWeight[] }>) => {
      const held = state.securities[payload.portfolioId]
      // Holdings that have never loaded stay unknown.
      if (held) state.securities[payload.portfolioId] = withTargets(held, payload.targets)
      const portfolio = state.items.find(({ id }) => id === payload.portfolioId)
      if (portfolio) portfolio.weights_setup_needed = false
    },
    setPortfolioSecurityDividends: (state, { payload }: ForHolding<{ dividends: IncomePoint[] }>) => {
      const { portfolioId, securityId, dividends } = payload
      state.securityDividends[portfolioId] ??= { securities: {} }
      state.securityDividends[portfolioId].securities[securityId] = dividends
    },

    setDraftSecurities: (state, { payload }: PayloadAction<{ draftSecurities: DraftSecurity[] }>) => {
      state.draft_portfolio = payload.draftSecurities
    },
    setDraftSecurity: (state, { payload }: PayloadAction<{ draftSecurity: DraftSecurity }>) => {
      const { draftSecurity } = payload
      put(state.draft_portfolio, draftSecurity, (entry) => entry.security_id === draftSecurity.security_id)
    },
    removeDraftSecurity: (state, { payload }: PayloadAction<{ securityId: number }>) => {
      state.draft_portfolio = state.draft_portfolio.filter(
        ({ security_id }) => security_id !== payload.securityId,
      )
    },
    clearDraftPortfolio: (state) => {
      state.draft_portfolio = []
    },

    setPortfolioQuickStart: (state, { payload }: ForPortfolio<{ quickStart: QuickStart }>) => {
      state.quickstarts[payload.portfolioId] = payload.quickStart
      delete state.unsaved_quickstarts[payload.portfolioId]
    },
    /** Until the platform has it, the plan stands in place of the one that is stored there. */
    setUnsavedQuickStart: (state, { payload }: ForPortfolio<{ quickStart: QuickStartDraft }>) => {
      state.unsaved_quickstarts[payload.portfolioId] = { ...payload.quickStart, status: 'ACTIVE' }
    },
    forgetUnsavedQuickStart: (state, { payload }: ForPortfolio<object>) => {
      delete state.unsaved_quickstarts[payload.portfolioId]
    },
    setQuickStarts: (state, { payload }: PayloadAction<{ quickstarts: QuickStart[] }>) => {
      for (const quickStart of payload.quickstarts) {
        const { portfolio_id } = quickStart
        const isNew = JSON.stringify(state.quickstarts[portfolio_id]) !== JSON.stringify(quickStart)
        state.quickstarts[portfolio_id] = quickStart
        // This one got through after all, or the client has planned another since, on another device.
        if (isNew && isQuickStartActive(quickStart)) delete state.unsaved_quickstarts[portfolio_id]
      }
    },
    setDraftQuickStart: (state, { payload }: PayloadAction<{ quickStart: Partial<QuickStartDraft> }>) => {
      state.draft_quickstart = payload.quickStart
    },

    setPortfolioISATransferProgress: (state, { payload }: ForPortfolio<{ progress: ISATransfer[] }>) => {
      state.transfers_from_nominees[payload.portfolioId] = payload.progress
    },
    removePortfolioISATransfer: (state, { payload }: ForPortfolio<{ transferId: number }>) => {
      const { portfolioId, transferId } = payload
      const transfers = state.transfers_from_nominees[portfolioId]
      state.transfers_from_nominees[portfolioId] = transfers?.filter(({ id }) => id !== transferId)
    },
    setISATransferToSign: (state, { payload }: PayloadAction<{ transfer: ISATransferResult | null }>) => {
      state.isa_transfer_to_sign = payload.transfer
    },
    setActiveSIPPTransfers: (state, { payload }: PayloadAction<{ activeTransfers: SIPPTransfer[] }>) => {
      state.active_sipp_transfers = payload.activeTransfers
    },
    addActiveSIPPTransfer: (state, { payload }: PayloadAction<{ transfer: SIPPTransfer }>) => {
      const { provider, plan_number } = payload.transfer
      const isKnown = state.active_sipp_transfers?.some(
        (each) => each.provider === provider && each.plan_number === plan_number,
      )
      if (!isKnown) state.active_sipp_transfers?.push(payload.transfer)
    },
    setPortfolioOnboardingProgress: (state, { payload }: ForPortfolio<Onboarding>) => {
      state.onboarding[payload.portfolioId] = payload.onboarding
    },
  },
})
