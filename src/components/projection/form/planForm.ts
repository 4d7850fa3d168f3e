import type { Control } from 'react-hook-form'
import type { Decimal, Portfolio } from '@/api'
import type { Plan } from '@/hooks'
import { getRegularAmount, getTerm } from '@/hooks'
import { compare, isZero } from '@/services'
import type { RootState } from '@/store'
import { getDictionaryValue, isActive } from '@/store'
import { finishAmount } from '../../../fields/money/moneyText'

export const amountNames = ['initial_deposit', 'one_off_payment', 'monthly_deposit', 'target'] as const

export type AmountName = (typeof amountNames)[number]

/** The amounts are as typed, and empty where there is none. */
export type PlanForm = Record<AmountName, string> & Pick<Plan, 'preset' | 'term'>

export type PlanControl = Control<PlanForm, unknown, Plan>

/** Money that is in already isn't paid again: more can only be added. */
export const getInvestmentName = (portfolio: Portfolio) =>
  isActive(portfolio) ? 'one_off_payment' : 'initial_deposit'

/** A stored 0 means none. In a field it would break a rule before the client has typed anything. */
const orEmpty = (amount: Decimal | null) => (isZero(amount) ? '' : finishAmount(amount ?? ''))

export const getStartingValues = (state: RootState, portfolio: Portfolio): PlanForm => ({
  initial_deposit: finishAmount(
    portfolio.initial_deposit ?? getDictionaryValue(state, 'initial_deposit_min', ''),
  ),
  one_off_payment: '',
  monthly_deposit: orEmpty(getRegularAmount(state, portfolio)),
  preset: portfolio.preset,
  term: getTerm(portfolio),
  target: orEmpty(portfolio.target),
})

const toAmount = (typed: string) => finishAmount(typed) || null

export const toPlan = (form: PlanForm): Plan => ({
  initial_deposit: toAmount(form.initial_deposit),
  one_off_payment: toAmount(form.one_off_payment),
  monthly_deposit: toAmount(form.monthly_deposit),
  preset: form.preset,
  term: form.term,
  target: toAmount(form.target),
})

export const isPlanChanged = (plan: Plan, portfolio: Portfolio, regularAmount: Decimal | null) => {
  const investment = getInvestmentName(portfolio)
  // A one-off payment is new each time, whatever the record remembers.
  const invested = investment === 'initial_deposit' ? portfolio.initial_deposit : 0
  return (
    plan.term !== getTerm(portfolio) ||
    plan.preset !== portfolio.preset ||
    compare(plan.target, portfolio.target) !== 0 ||
    compare(plan[investment], invested) !== 0 ||
    compare(plan.monthly_deposit, regularAmount) !== 0
  )
}
