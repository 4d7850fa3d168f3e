import { z } from 'zod'
import { Day, Decimal, Frequency, Id, Time } from './common'

export const PendingOrder = z.object({
  id: Id,
  type: z.enum(['BUY', 'SELL', 'REBALANCE', 'AUTOINVEST']),
  /** "NEW" until it has been submitted. */
  state: z.string(),
  portfolio_id: Id,
  /** "PORTFOLIO", or another word for single ETFs. */
  scope: z.string(),
  securities: z.array(
    z.object({
      id: Id,
      trade_type: z.enum(['BUY', 'SELL', 'UNCHANGED']),
      amount: Decimal,
      weight_before: Decimal,
      weight_after: Decimal,
      /** Never negative. */
      quantity_change: Decimal,
    }),
  ),
})
export type PendingOrder = z.infer<typeof PendingOrder>

export const Transaction = z.object({
  id: Id,
  /** The portfolio. */
  goal: Id,
  title: z.string(),
  description: z.string(),
  /** "0.00" when not applicable, as `debit`. */
  credit: Decimal,
  debit: Decimal,
  created: Time,
  /** "DONE", or another word while it is under way. */
  state: z.string(),
  state_title: z.string(),
  is_deletable: z.boolean(),
})
export type Transaction = z.infer<typeof Transaction>

export const TransactionPage = z.object({
  items: z.array(Transaction),
  /** Absent on the last page. */
  next: z.string().optional(),
  total: Decimal,
})
export type TransactionPage = z.infer<typeof TransactionPage>

export const ClientBankAccount = z.object({
  id: Id,
  sort_code: z.string(),
  account_number: z.string(),
  state: z.enum(['AWAITING_APPROVAL', 'APPROVED']),
  is_nominated: z.boolean(),
  bank_statement_filled: z.boolean(),
  manually_nominated_dt: Time.nullable(),
  bank: z.object({
    title: z.string(),
    logo_uri: z.string().nullable(),
    recurring_payment_support: z.boolean(),
  }),
})
export type ClientBankAccount = z.infer<typeof ClientBankAccount>

/** A savings plan by direct debit. */
export const DirectDebitSubscription = z.object({
  id: Id,
  goal: Id,
  amount: Decimal,
  day_of_month: z.number(),
  enable_autoinvest: z.boolean(),
})
export type DirectDebitSubscription = z.infer<typeof DirectDebitSubscription>

/** A savings plan by open banking. */
export const OpenBankingPayment = z.object({
  id: Id,
  portfolio_id: Id,
  amount: Decimal,
  frequency: Frequency,
  day_of_month: z.number().nullable(),
  start_day_week: z.number().nullable(),
  to_bank_account: z.string(),
  from_bank_account: z.string(),
  max_amount_in_period: Decimal,
  max_amount_per_payment: Decimal,
  valid_from: Day,
  valid_to: Day,
  reference: z.string(),
})
export type OpenBankingPayment = z.infer<typeof OpenBankingPayment>

/** A kind without plans may be left out. */
export const RecurringPayments = z
  .object({
    open_banking: z.array(OpenBankingPayment),
    direct_debit: z.array(DirectDebitSubscription),
  })
  .partial()
export type RecurringPayments = z.infer<typeof RecurringPayments>

/** Where manual transfers go. */
export const BankRequisites = z.object({
  bank_title: z.string(),
  sort_code: z.string(),
  account_number: z.string(),
})
export type BankRequisites = z.infer<typeof BankRequisites>

/** The bank's page, on which the client approves a request. The link back to the app names the request. */
export const BankRequest = z.object({ auth_uri: z.string() })
export type BankRequest = z.infer<typeof BankRequest>

/** "SUCCESS", "ERROR", or another word while it goes on. */
export const BankLinkStatus = z.object({ state: z.string() })
export type BankLinkStatus = z.infer<typeof BankLinkStatus>

export const PaymentStatus = z.object({
  /** "EXECUTED", "REJECTED", "FAILED", "CANCELLED", or another word while it goes on. */
  state: z.string(),
  amount: Decimal,
  bank_account_state: ClientBankAccount.shape.state,
})
export type PaymentStatus = z.infer<typeof PaymentStatus>

export const NewMandate = z.object({
  status: z.enum(['successful', 'need_authorise']),
  /** The bank's page, if the client still has to agree there. */
  authorise_url: z.string().optional(),
})
export type NewMandate = z.infer<typeof NewMandate>

/** "AUTHORIZED", "FAILED", "REVOKED", or another word until the bank has decided. */
export const MandateStatus = z.object({ status: z.string() })
export type MandateStatus = z.infer<typeof MandateStatus>
