/*
 * Turns a plan into the figures for a projection, where capital that is already in takes the place
 * of the initial deposit.
 */
import type { Frequency, Portfolio } from '@/api'
import { add, compare, multiply, roundHalfUp } from '@/services'
import type { RootState } from '@/store'
import { getPortfolioOpenBankingPayments } from '@/store'
import { reachesMinimum } from '../money/fundingRules'
import type { ProjectedPlan } from './plan'

const paymentsInMonth: Partial<Record<Frequency, string>> = { WEEKLY: '4.35', FORTNIGHT: '2.17' }

const leastDeposit = '0.01'

/** What the platform is to project, in full: what is empty too. Nothing while there is too little to start with. */
export const getProjectionQuery = (
  state: RootState,
  { id, capital_balance }: Portfolio,
  { initial_deposit, one_off_payment, monthly_deposit, preset, term }: ProjectedPlan,
): ProjectedPlan | undefined => {
  const hasCapital = compare(capital_balance, 0) > 0
  if (!hasCapital && !reachesMinimum(state, initial_deposit ?? undefined)) return undefined

  // What was entered as initial deposit is ignored once there is capital: 1000 with a single
  // payment of 250 starts at 1250.
  const base = hasCapital ? add(capital_balance, one_off_payment) : initial_deposit
  const frequency = getPortfolioOpenBankingPayments(state, id)[0]?.frequency
  // 100 a week becomes 100 × 4.35 = 435 a month. A frequency without a factor, such as MONTHLY,
  // leaves the amount as entered.
  const payments = frequency && paymentsInMonth[frequency]
  return {
    initial_deposit: compare(base, leastDeposit) < 0 ? leastDeposit : base,
    one_off_payment: one_off_payment ?? '',
    monthly_deposit: payments ? roundHalfUp(multiply(monthly_deposit, payments), 0) : (monthly_deposit ?? ''),
    preset,
    term,
  }
}
