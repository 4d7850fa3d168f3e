import type { Decimal, Portfolio } from '@/api'
import type { Plan } from '@/hooks'
import { getRegularAmount, hasDirectDebit, offersOpenBanking } from '@/hooks'
import { compare, isZero, toNumber } from '@/services'
import type { RootState } from '@/store'
import { getDictionaryValue, getISAAllowance, isActive, isISA } from '@/store'
import { amountRules } from '../../../fields/rules'
import type { AmountName } from './planForm'

const checkAmount = (amount: Decimal | null, min: number, max?: number) =>
  Object.values(amountRules(min, max))
    .map((rule) => rule(amount))
    .find((answer) => answer !== true)

/**
 * What is wrong with a plan, in the order of its fields. The rules aren't the fields' own: those would rest while
 * another tab hides the fields, and the plan can be sent from there.
 */
export const getPlanErrors = (state: RootState, portfolio: Portfolio, plan: Plan) => {
  const isFunded = isActive(portfolio)
  const leastInitial = getDictionaryValue(state, 'initial_deposit_min', 0)
  const allowance = toNumber(getISAAllowance(state)?.remaining_allowance)
  const leastRegular = offersOpenBanking(state) && !hasDirectDebit(state, portfolio.id) ? 10 : 50
  // A savings plan that runs may pay less at a time than a new one could.
  const regular = getRegularAmount(state, portfolio)
  const isRegularKept = !isZero(regular) && compare(plan.monthly_deposit, regular) === 0
  const isTargetLow = plan.target !== null && compare(plan.target, plan.initial_deposit) < 0

  const messages: [AmountName, string | false | undefined][] = [
    ['initial_deposit', !isFunded && checkAmount(plan.initial_deposit, leastInitial)],
    ['one_off_payment', isFunded && isISA(portfolio) && checkAmount(plan.one_off_payment, 0, allowance)],
    ['monthly_deposit', !isRegularKept && checkAmount(plan.monthly_deposit, leastRegular)],
    ['target', isTargetLow && 'Target must be more than the initial investment'],
  ]
  return messages.flatMap(([name, message]) => (message ? [{ name, message }] : []))
}
