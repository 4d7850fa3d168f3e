import type { IncomePoint, ISATransfer, OnboardingState, SIPPTransfer, TradeEvent } from '@/api'
import { toNumber } from '@/services'
import { createAppSelector } from '../createAppSelector'
import type { RootState } from '../types'
import type { ChartEvents, QuickStartDraft } from './state'
import { emptyQuickStart } from './state'

// What is kept beside a portfolio's record. Each default is one value, so that nothing is drawn anew for it.
const noEvents: TradeEvent[] = []
const noChartEvents: ChartEvents = {}
const noDividends: IncomePoint[] = []
const noTransfers: ISATransfer[] = []
const noSIPPTransfers: SIPPTransfer[] = []
const completed: { state: OnboardingState } = { state: 'COMPLETED' }

export const getPresetHistory = ({ portfolio }: RootState, presetId: number) =>
  portfolio.preset_histories[presetId] ?? null

/** Absent until it has loaded. */
export const getPortfolioOutline = ({ portfolio }: RootState, portfolioId: number) =>
  portfolio.outlines[portfolioId]

export const getPortfolioHistory = ({ portfolio }: RootState, portfolioId: number) =>
  portfolio.histories[portfolioId] ?? null

/** Whether the value chart shows what was paid in. */
export const getContribution = ({ portfolio }: RootState, portfolioId: number) =>
  portfolio.contributions[portfolioId] ?? false

export const getPortfolioEvents = ({ portfolio }: RootState, portfolioId: number) =>
  portfolio.buySellEvents[portfolioId]?.events ?? noEvents

export const getPortfolioEventsVisible = ({ portfolio }: RootState, portfolioId: number) =>
  portfolio.buySellEvents[portfolioId]?.visible ?? false

export const getPortfolioSecurityEvents = (
  { portfolio }: RootState,
  portfolioId: number,
  securityId: number,
) => portfolio.buySellEvents[portfolioId]?.securities?.[securityId] ?? noChartEvents

export const getPortfolioSecurityDividends = (
  { portfolio }: RootState,
  portfolioId: number,
  securityId: number,
) => portfolio.securityDividends[portfolioId]?.securities[securityId] ?? noDividends

export const areSecurityDividendsLoaded = (state: RootState, portfolioId: number, securityId: number) =>
  getPortfolioSecurityDividends(state, portfolioId, securityId) !== noDividends

export const getDraftPortfolio = ({ portfolio }: RootState) => portfolio.draft_portfolio

export const getUnsavedQuickStart = ({ portfolio }: RootState, portfolioId: number) =>
  portfolio.unsaved_quickstarts[portfolioId]

export const getPortfolioQuickStart = (state: RootState, portfolioId: number): QuickStartDraft =>
  getUnsavedQuickStart(state, portfolioId) ?? state.portfolio.quickstarts[portfolioId] ?? emptyQuickStart

export const getDraftQuickStart = createAppSelector(
  [(state) => state.portfolio.draft_quickstart],
  (draft): QuickStartDraft => ({ ...emptyQuickStart, ...draft }),
)

export const getPortfolioISATransfersProgress = ({ portfolio }: RootState, portfolioId: number) =>
  portfolio.transfers_from_nominees[portfolioId] ?? noTransfers

export const getPortfolioOnboardingProgress = ({ portfolio }: RootState, portfolioId: number) =>
  portfolio.onboarding[portfolioId] ?? completed

export const getISATransferToSign = ({ portfolio }: RootState) => portfolio.isa_transfer_to_sign

export const getActiveSIPPTransfers = ({ portfolio }: RootState) =>
  portfolio.active_sipp_transfers ?? noSIPPTransfers

/** The draft as the platform's analytics take it. */
export const getDraftWeights = createAppSelector([getDraftPortfolio], (draft) =>
  draft.map(({ security_id, draft_weight }) => ({ security_id, weight: toNumber(draft_weight) })),
)
