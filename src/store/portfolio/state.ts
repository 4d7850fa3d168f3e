import type {
  ContributionPoint,
  Decimal,
  IncomePoint,
  ISATransfer,
  ISATransferResult,
  OnboardingState,
  PerformancePoint,
  Portfolio,
  PortfolioSecurity,
  Preset,
  PresetPerformancePoint,
  QuickStart,
  SharingData,
  SIPPTransfer,
  TradeEvent,
} from '@/api'

/** What is kept for each portfolio, preset or ETF, by its id. */
type ById<Value> = Record<number, Value | undefined>

/** Returns in percent, from a table of the app's own. */
export interface PastPerformance {
  /** Year -> return. */
  yearly: Record<string, Decimal>
  best_year: Decimal
  worst_year: Decimal
  average_annual_return: Decimal
  worst_12m_period: Decimal
}

export type StoredPreset = Preset & { past_performance?: PastPerformance }

export interface PortfolioHistory {
  performance: PerformancePoint[]
  contributions: ContributionPoint[]
  /** Self-managed portfolios only. */
  paid?: IncomePoint[]
}

/** The trades that a value chart marks, and whether it shows them. */
export interface ChartEvents {
  events?: TradeEvent[]
  visible?: boolean
}

/** One ETF of an allocation that is being edited. */
export interface DraftSecurity {
  security_id: number
  draft_weight: Decimal
  target_weight: Decimal
  current_weight: Decimal
  /** Whether the ETF was added while editing. Only then it has the texts below, for the analytics events. */
  draft: boolean
  name?: string
  brand?: string
  category?: string
}

/** A savings plan, also one that isn't sent yet. */
export type QuickStartDraft = Pick<QuickStart, 'amount' | 'frequency' | 'start_day_week'> & {
  /** As typed, until the platform has it. */
  day_of_month: number | string | null
} & Partial<Pick<QuickStart, 'portfolio_id' | 'status'>>

export interface Outdated {
  /** Stands in place of the portfolio if it can't be loaded. The usual words could be taken for a failed change. */
  failureText?: string
}

export interface PortfolioState {
  /** As the platform lists them, closed and unknown kinds included. */
  items: Portfolio[]
  /** Portfolios whose stored record has been outdated by a change. They have to load again. */
  outdated: ById<Outdated>
  presets: StoredPreset[]
  histories: ById<PortfolioHistory>
  preset_histories: ById<PresetPerformancePoint[]>
  /** The holdings of each portfolio. */
  securities: ById<PortfolioSecurity[]>
  /** Whether the value chart shows what was paid in. */
  contributions: ById<boolean>
  /** What the public link of a portfolio shows. */
  outlines: ById<SharingData>
  quickstarts: ById<QuickStart>
  /** Planned with a new portfolio, but the platform doesn't have them yet. */
  unsaved_quickstarts: ById<QuickStartDraft>
  draft_portfolio: DraftSecurity[]
  /** Holds only what has been chosen so far, which can be nothing. */
  draft_quickstart: Partial<QuickStartDraft>
  transfers_from_nominees: ById<ISATransfer[]>
  buySellEvents: ById<ChartEvents & { securities?: ById<ChartEvents> }>
  securityDividends: ById<{ securities: ById<IncomePoint[]> }>
  onboarding: ById<{ state: OnboardingState }>
  /** Null until they have loaded. */
  active_sipp_transfers: SIPPTransfer[] | null
  /**
   * The old provider of this ISA wants a form signed that the client hasn't opened yet. Only this answer tells where
   * the form is.
   */
  isa_transfer_to_sign: ISATransferResult | null
}

export const emptyQuickStart: QuickStartDraft = {
  amount: null,
  frequency: null,
  start_day_week: null,
  day_of_month: null,
}

export const initialState: PortfolioState = {
  items: [],
  outdated: {},
  presets: [],
  histories: {},
  preset_histories: {},
  securities: {},
  contributions: {},
  outlines: {},
  quickstarts: {},
  unsaved_quickstarts: {},
  draft_portfolio: [],
  draft_quickstart: emptyQuickStart,
  transfers_from_nominees: {},
  buySellEvents: {},
  securityDividends: {},
  onboarding: {},
  active_sipp_transfers: null,
  isa_transfer_to_sign: null,
}
