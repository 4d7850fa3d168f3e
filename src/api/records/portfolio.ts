import { z } from 'zod'
import { Day, Decimal, Frequency, Id, Manage, Stats, Time, Wrapper } from './common'

export const Portfolio = z.object({
  id: Id,
  title: z.string().nullable(),
  reference: z.string(),
  regulatory_type: Wrapper,
  manage_type: Manage,
  preset: Id.nullable(),
  /** Null for DIY and cash portfolios. */
  preset_type: z.enum(['GROWTH', 'SELF_SELECTED']).nullable(),
  preset_recommended: Id.nullable(),
  preset_modified: Time.nullish(),
  is_default_preset_used: z.boolean(),
  completed: z.boolean(),
  state: z.enum(['NEW', 'APPROVED', 'COMPLETED', 'CLOSING', 'CLOSED']),
  created: Time,
  first_topup: Day.nullish(),
  data_confirmed: Time.nullish(),
  current_balance: Decimal,
  capital_balance: Decimal,
  available_balance: Decimal,
  total_cash: Decimal,
  safe_withdrawable_cash: Decimal,
  withdrawable_cash: Decimal,
  unsettled_cash: Decimal,
  pending_orders_cash: Decimal,
  available_to_invest_cash: Decimal,
  available_to_move_cash: Decimal,
  pending_hmrc_cash: Decimal,
  available_securities_value: Decimal,
  /** One line, its amount in percent; empty without cash. */
  goal_cash: z.array(z.object({ amount: z.number(), total_value: Decimal })),
  stats: Stats.nullish(),
  contributions: z
    .partialRecord(z.enum(['week', 'month', 'six_months', 'year', 'total']), Decimal.nullish())
    .nullish(),
  is_autoinvest_enabled: z.boolean(),
  min_autoinvest_amount: Decimal.nullable(),
  weights_setup_needed: z.boolean(),
  initial_deposit: Decimal.nullable(),
  one_off_payment: Decimal.nullable(),
  monthly_deposit: Decimal.nullable(),
  /** In years. Absent until it has been chosen. */
  term: z.number().optional(),
  target: Decimal.nullable(),
  ter: Decimal,
  estimated_yield: Decimal,
  is_deletable: z.boolean(),
  share_url: z.string().nullish(),
  display: z.object({
    is_hidden: z.boolean(),
    position: z.number().nullable(),
    regulatory_type_position: z.number().nullable(),
  }),
  /** ISA portfolios only. */
  isa: z.object({ transferring_in_process: z.boolean() }).nullish(),
})
export type Portfolio = z.infer<typeof Portfolio>

/** One ETF of a portfolio. */
export const PortfolioSecurity = z.object({
  security_id: Id,
  target_weight: Decimal.nullable(),
  current_weight: Decimal,
  current_weight_from_capital_balance: Decimal,
  value: Decimal,
  quantity: Decimal,
  average_price: Decimal.nullable(),
  available_value: Decimal,
  stats: Stats.nullish(),
})
export type PortfolioSecurity = z.infer<typeof PortfolioSecurity>

export const PresetLine = z.object({ id: Id, security_id: Id, title: z.string(), amount: z.number() })
export type PresetLine = z.infer<typeof PresetLine>

export const Preset = z.object({
  id: Id,
  title: z.string(),
  type: z.enum(['GROWTH', 'SELF_SELECTED']),
  short_description: z.string(),
  description: z.string(),
  /** 1 to 7. */
  risk: z.number(),
  fee: Decimal.nullable(),
  ter: Decimal,
  twr: Decimal,
  kiid: z.string().nullable(),
  logo_mobile: z.string(),
  banner: z.string(),
  featured_order: z.number().optional(),
  preset_stocks: z.array(PresetLine),
  preset_bonds: z.array(PresetLine),
  preset_alternatives: z.array(PresetLine),
  preset_cash: Decimal,
})
export type Preset = z.infer<typeof Preset>

/** The savings-plan draft of a portfolio. */
export const QuickStart = z.object({
  portfolio_id: Id,
  amount: Decimal.nullable(),
  frequency: Frequency.nullable(),
  /** 1 (Monday) to 5. */
  start_day_week: z.number().nullable(),
  day_of_month: z.number().nullable(),
  status: z.enum(['ACTIVE', 'FINISHED']).nullable(),
})
export type QuickStart = z.infer<typeof QuickStart>

export const ISATransfer = z.object({
  id: Id,
  provider_name: z.string(),
  account_number: z.string(),
  estimated_completion_date: Day.nullable(),
  /** The last one is "Completion". */
  steps: z.array(
    z.object({
      short_name: z.string(),
      state: z.enum(['TO_DO', 'DONE', 'ERROR']),
      description: z.string(),
      error: z.string().nullable(),
    }),
  ),
})
export type ISATransfer = z.infer<typeof ISATransfer>

export const SIPPTransfer = z.object({
  id: Id,
  provider: Id,
  plan_number: z.string(),
  amount: Decimal,
  created: Time,
})
export type SIPPTransfer = z.infer<typeof SIPPTransfer>

/** One per day and type. */
export const TradeEvent = z.object({
  date: Day,
  type: z.enum(['BUY', 'SELL']),
  data: z.object({
    transactions_quantity: z.number(),
    total_value: Decimal,
    price: Decimal,
    quantity: Decimal,
    value: Decimal,
  }),
})
export type TradeEvent = z.infer<typeof TradeEvent>

const Point = z.object({ x: z.number(), y: z.number() })
export const Projection = z.object({
  data: z.record(z.enum(['5', '25', '75', '95', 'contributions']), z.array(Point)),
  min_y: z.number(),
  max_y: z.number(),
})
export type Projection = z.infer<typeof Projection>

export const OnboardingState = z.enum([
  'COMPLETED',
  'REGISTRATION_NOT_COMPLETED',
  'REGISTRATION_CHECK',
  'BANK_ACCOUNT_AWAITING_APPROVAL',
  'TOPUP_VERIFYING',
  'MAKE_TOPUP',
  'HAS_SECURITIES',
  'ORDER_PLACED',
  'PLACE_AN_ORDER',
  'ORDER_PROCESSING',
])
export type OnboardingState = z.infer<typeof OnboardingState>

export const Question = z.object({
  id: Id,
  questionnaire_id: Id,
  code: z.string(),
  title: z.string(),
  description: z.object({ title: z.string(), text: z.string() }),
  svg: z.string(),
  type: z.enum(['SINGLE', 'MULTIPLE', 'TEXT']),
  answers: z.array(
    z.object({
      id: Id,
      title: z.string(),
      extra_data: z
        .object({
          exclusive: z.boolean().optional(),
          time_period: z.string().optional(),
          goals: z.array(z.string()).optional(),
        })
        .nullable(),
    }),
  ),
})
export type Question = z.infer<typeof Question>

export const ClientAnswer = z.object({
  id: Id.nullable(),
  question_id: Id,
  /** The portfolio. */
  goal_id: Id,
  answer_ids: z.array(Id),
  value: z.string().nullable(),
})
export type ClientAnswer = z.infer<typeof ClientAnswer>

export const PerformancePoint = z.object({ date: Day, balance: Decimal })
export type PerformancePoint = z.infer<typeof PerformancePoint>

export const ContributionPoint = z.object({ date: Day, contributions: Decimal })
export type ContributionPoint = z.infer<typeof ContributionPoint>

export const IncomePoint = z.object({
  date: Day,
  paid_out: Decimal,
  paid_out_by_security: z.array(z.object({ id: Id, ticker: z.string(), paid_out: Decimal })).optional(),
  /** On the last point only. */
  last_week_paid_out: Decimal.optional(),
})
export type IncomePoint = z.infer<typeof IncomePoint>

export const PresetPerformancePoint = z.object({ value_date: Day, balance: Decimal })
export type PresetPerformancePoint = z.infer<typeof PresetPerformancePoint>

/** The answer to an ISA transfer form. */
export const ISATransferResult = z.object({
  portfolio_id: Id,
  isa_provider_id: Id.nullable(),
  /** The form to sign, when the provider wants one. */
  jotform_link: z.string().nullable(),
})
export type ISATransferResult = z.infer<typeof ISATransferResult>

export const RecommendedPreset = z.object({ preset_recommended_id: Id.nullable() })
export type RecommendedPreset = z.infer<typeof RecommendedPreset>
