import type { Allowance } from '../../src/api/records/client'
import type { Day, Id, Stats } from '../../src/api/records/common'
import type {
  ClientBankAccount,
  DirectDebitSubscription,
  OpenBankingPayment,
  PendingOrder,
  Transaction,
} from '../../src/api/records/money'
import type { ISATransfer, Portfolio, QuickStart, SIPPTransfer } from '../../src/api/records/portfolio'
import type { Units } from './amount'
import { sum, toPence } from './amount'

/** What of a portfolio is worked out anew for each answer. */
type WorkedOut =
  | 'current_balance'
  | 'capital_balance'
  | 'available_balance'
  | 'total_cash'
  | 'safe_withdrawable_cash'
  | 'withdrawable_cash'
  | 'unsettled_cash'
  | 'pending_orders_cash'
  | 'available_to_invest_cash'
  | 'available_to_move_cash'
  | 'pending_hmrc_cash'
  | 'available_securities_value'
  | 'goal_cash'
  | 'stats'
  | 'contributions'
  | 'ter'
  | 'estimated_yield'
  | 'is_deletable'

export type PortfolioFigures = Pick<Portfolio, WorkedOut>
export type PortfolioSettings = Omit<Portfolio, WorkedOut>

export interface HoldingState {
  securityId: Id
  /** In percent. Null: never given one. */
  target: Units | null
  value: Units
  /** What was paid for it. */
  cost: Units
  /** Of a seeded one: what it gained in each period, as a multiple of all that it has gained. */
  gainedIn?: Record<keyof Stats, number>
}

/** Money of the client's own that came in that day; below 0 when it left. */
export interface Contribution {
  day: Day
  amount: Units
}

export interface PortfolioState {
  settings: PortfolioSettings
  settled: Units
  unsettled: Units
  /** Being invested, or expected from sales. */
  inOrders: Units
  /** Tax relief on its way; outside the balance. */
  hmrcPending: Units
  holdings: HoldingState[]
  contributions: Contribution[]
  /** Of a seeded one with ETFs: its return on each day from `first` on. Nothing that the client does changes it. */
  past?: { first: Day; returns: Units[] }
  quickStart: Omit<QuickStart, 'portfolio_id'> | null
  /** The client has closed the onboarding panel. */
  onboardingClosed: boolean
  /** The texts of the shared outline. */
  outline: { title: string | null; description: string }
  /** Figures that a test has set; they win over the worked-out ones. */
  set: Partial<PortfolioFigures>
}

export const TRANSACTION_TYPES = [
  'topup',
  'withdrawals',
  'purchases',
  'sales',
  'income',
  'fee',
  'transfers',
] as const
export type TransactionType = (typeof TRANSACTION_TYPES)[number]

export interface TransactionState {
  record: Transaction
  type: TransactionType
  securityId: Id | null
  /** Of a purchase or a sale: how much of the ETF. */
  quantity: Units
}

export interface SoldHolding {
  securityId: Id
  value: Units
  cost: Units
}

/** What left a portfolio: all it takes to put it back. */
export interface Taken {
  cash: Units
  sold: SoldHolding[]
  /** What those sales left in the books. */
  transactionIds: Id[]
  contribution: Contribution
}

/** Cash that went from one portfolio to another. */
export interface CashMove {
  from: Id
  taken: Taken
  given: Contribution
  /** Tax relief that it earned. */
  relief: Units
  /** Whether it was the first money that the receiving portfolio got. */
  wasFirst: boolean
  transactionIds: Id[]
}

export interface OrderState {
  record: PendingOrder
  /** Of a purchase or a sale; 0 for a rebalance. */
  amount: Units
  /** The portfolio that pays. */
  cashFrom: Id
  /** From the portfolio that pays, when it is another one. */
  move: CashMove | null
  /** Settled cash that went into the order. */
  invested: Units
  /** What the ETFs lost to a placed sale. */
  sold: SoldHolding[]
  /** Cash expected from the sale. */
  expected: Units
}

export interface LinkedAccount {
  record: ClientBankAccount
  /** Known by open banking. */
  isLinked: boolean
}

/** What the client is asked on the bank's page. */
export interface BankRequest {
  id: Id
  wish:
    | { kind: 'data' }
    | { kind: 'payment'; portfolioId: Id; bankAccountId: Id; amount: Units }
    | { kind: 'mandate'; plan: OpenBankingPayment; bankAccountId: Id; enableAutoinvest: boolean }
  /** Back to the app, with the id of this request. */
  returnUri: string
  decision: 'approve' | 'reject' | null
  /** The first status call after the decision still says that it is under way. */
  wasAskedSince: boolean
}

/** The client's leave to take payments from a bank account; outlives its plans. */
interface MandateState {
  id: Id
  bankAccountId: Id
  maxPerPayment: Units
  maxInPeriod: Units
}

export interface AccountMoney {
  portfolios: PortfolioState[]
  orders: OrderState[]
  /** As they happened; lists show the newest first. */
  transactions: TransactionState[]
  /** ETFs that came from or went to another platform. */
  securityTransactions: TransactionState[]
  bankAccounts: LinkedAccount[]
  bankRequests: BankRequest[]
  directDebits: DirectDebitSubscription[]
  /** Savings plans by open banking. */
  plans: OpenBankingPayment[]
  mandates: MandateState[]
  isaTransfers: { portfolioId: Id; record: ISATransfer }[]
  sippTransfers: { portfolioId: Id | null; record: SIPPTransfer }[]
  /** Allowances that a test has set. */
  setAllowances: { isa?: Partial<Allowance>; sipp?: Partial<Allowance> }
}

export const noMoney = (): AccountMoney => ({
  portfolios: [],
  orders: [],
  transactions: [],
  securityTransactions: [],
  bankAccounts: [],
  bankRequests: [],
  directDebits: [],
  plans: [],
  mandates: [],
  isaTransfers: [],
  sippTransfers: [],
  setAllowances: {},
})

export const cashOf = ({ settled, unsettled, inOrders }: PortfolioState): Units =>
  settled + unsettled + inOrders

/** The value of all its ETFs, unrounded. */
export const holdingsValueOf = (portfolio: PortfolioState): Units =>
  sum(portfolio.holdings.map(({ value }) => value))

export const balanceOf = (portfolio: PortfolioState): Units =>
  toPence(cashOf(portfolio) + holdingsValueOf(portfolio))
