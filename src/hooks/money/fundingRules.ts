import type { Decimal, Portfolio } from '@/api'
import { compare } from '@/services'
import type { RootState } from '@/store'
import {
  getDictionaryValue,
  getFeature,
  getNominatedAccount,
  getPortfolioDirectDebitSubscriptions,
  getPortfolioOpenBankingPayments,
} from '@/store'

/** Whether this amount is enough for a first investment; false until the platform has told the minimum. */
export const reachesMinimum = (state: RootState, amount?: Decimal | null) => {
  const minimum = getDictionaryValue(state, 'initial_deposit_min')
  return minimum !== undefined && amount != null && compare(amount, minimum) >= 0
}

export const isFunded = (state: RootState, { first_topup, current_balance }: Portfolio) =>
  Boolean(first_topup) || reachesMinimum(state, current_balance)

export const hasDirectDebit = (state: RootState, portfolioId: number) =>
  getPortfolioDirectDebitSubscriptions(state, portfolioId).length > 0

export const hasOpenBankingPayment = (state: RootState, portfolioId: number) =>
  getPortfolioOpenBankingPayments(state, portfolioId).length > 0

export const hasSavingsPlan = (state: RootState, portfolioId: number) =>
  hasDirectDebit(state, portfolioId) || hasOpenBankingPayment(state, portfolioId)

/**
 * The regular payment: for a plan by open banking the amount of each payment, else the monthly amount in the record.
 */
export const getRegularAmount = (state: RootState, { id, monthly_deposit }: Portfolio) =>
  getPortfolioOpenBankingPayments(state, id)[0]?.amount ?? monthly_deposit

/** Whether a new plan could run by open banking. */
export const offersOpenBanking = (state: RootState) =>
  Boolean(getFeature(state, 'recurring-payments-release')) &&
  getNominatedAccount(state)?.bank?.recurring_payment_support === true

/** Whether the portfolio's plan runs by open banking, or a new one would. A direct debit stays one. */
export const savesByOpenBanking = (state: RootState, portfolioId: number) =>
  !hasDirectDebit(state, portfolioId) &&
  (offersOpenBanking(state) || hasOpenBankingPayment(state, portfolioId))
