import type { Decimal } from '@/api'
import { compare, formatMoney, isZero, multiply, subtract } from '@/services'
import type { BuyLimits } from './buyLimits'

/** Pounds. */
const minimum = 1

/** A partial sale has to leave this share of what is held. */
const smallestRest = '0.01'

const empty = 'Amount can’t be empty'
const tooLittle = `Must be at least ${formatMoney(minimum)}`

/** Why the client can't buy for that amount, or undefined. */
export const getBuyError = (
  amount: Decimal,
  { availableBalance, remainingISAAllowance, isCash }: BuyLimits,
) => {
  if (!amount) return empty
  if (availableBalance != null && compare(amount, availableBalance) > 0)
    return `Not enough in your ${isCash ? 'cash account' : 'portfolio'}`
  if (remainingISAAllowance != null && compare(amount, remainingISAAllowance) > 0)
    return `Amount cannot exceed remaining ISA allowance: ${formatMoney(remainingISAAllowance)}`
  return compare(amount, minimum) < 0 ? tooLittle : undefined
}

/** Why the client can't sell for that amount, or undefined. All that is held can go, however little it is. */
export const getSellError = (amount: Decimal, availableValue?: Decimal) => {
  if (!amount) return empty
  if (availableValue != null) {
    const rest = subtract(availableValue, amount)
    if (isZero(availableValue) || compare(rest, 0) < 0) return 'Not enough in your portfolio'
    if (isZero(rest)) return undefined
    if (compare(rest, multiply(availableValue, smallestRest)) < 0)
      return 'Partial sales which may result in very small holdings are restricted. Please amend or Sell all.'
  }
  return compare(amount, minimum) < 0 ? tooLittle : undefined
}
