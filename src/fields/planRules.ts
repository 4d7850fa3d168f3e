import { formatMoney } from '@/services'
import { amountRules } from './rules'

/** Every month has these days. */
export const dayOfMonthHint = 'Must be 1 to 28'

export const dayOfMonthRules = (required = dayOfMonthHint) => ({
  required,
  validate: (day: unknown) => /^0?([1-9]|1\d|2[0-8])$/.test(String(day)) || dayOfMonthHint,
})

/** For each payment of a savings plan, in pounds. */
export const planAmountRules = (min: number, max?: number) => ({
  required: `Must be at least ${formatMoney(min)}`,
  validate: amountRules(min, max),
})
