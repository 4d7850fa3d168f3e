import type { Decimal, Portfolio } from '@/api'
import { add, compare, formatMoney, subtract, toFinite } from '@/services'
import { hasPreset, isGIA, isISA, isManaged, isSIPP } from '@/store'

/** Two portfolios, and the limits between them. A limit that the platform hasn't named doesn't hold. */
export interface Move {
  from: Portfolio | null
  to: Portfolio | null
  /** The least that a managed portfolio holds, in pounds. */
  minInitialDeposit?: number
  remainingISAAllowance?: Decimal
}

export const isContributionToPension = ({ from, to }: Move) => isGIA(from) && isSIPP(to)

const isSubscriptionToISA = ({ from, to }: Move) => isGIA(from) && isISA(to)

/** A managed portfolio can't stay below its minimum. */
const hasToMoveAll = ({ from, minInitialDeposit }: Move, typed: Decimal) =>
  isManaged(from) &&
  minInitialDeposit !== undefined &&
  toFinite(from?.available_to_move_cash) !== undefined &&
  compare(typed, subtract(from?.available_to_move_cash, minInitialDeposit)) > 0

/** What leaves when the client asks for that amount. */
export const getSumToMove = (move: Move, typed: Decimal) =>
  move.from && hasToMoveAll(move, typed) ? add(move.from.available_to_move_cash, 0) : typed

/** Why that amount can't be moved, or undefined. */
export const getAmountError = (move: Move, typed: Decimal) => {
  const { from, to, minInitialDeposit: minimum, remainingISAAllowance: remaining } = move
  const isFirstPayment = hasPreset(to) && !to?.first_topup
  const isAboveAllowance = (amount: Decimal) => remaining !== undefined && compare(amount, remaining) > 0

  if (typed !== '' && isFirstPayment && minimum !== undefined && compare(typed, minimum) < 0)
    return `Amount must be at least ${formatMoney(minimum)}`
  if (compare(typed, '0.01') < 0) return 'Amount can’t be empty'
  if (isSubscriptionToISA(move) && [typed, getSumToMove(move, typed)].some(isAboveAllowance))
    return `Amount can’t exceed remaining ISA allowance: ${formatMoney(remaining)}`
  if (compare(typed, from?.available_to_move_cash) > 0) return 'Amount can’t be greater than available'
  return undefined
}

/** What the client should know before that amount is moved. */
export const getNotices = (move: Move, typed: Decimal) =>
  [
    {
      holds: isSubscriptionToISA(move),
      text: 'Transferring cash from a non-ISA to an ISA is subject to the annual ISA subscription limit',
    },
    {
      holds: isISA(move.from) && isGIA(move.to),
      isWarning: true,
      text: 'Any cash transferred from an ISA to a non-ISA will lose its tax-free status',
    },
    {
      holds: isManaged(move.from),
      text: 'This transfer will trigger the sale of stock. Due to market fluctuations the transfer value is therefore not guaranteed.',
    },
    {
      holds: hasToMoveAll(move, typed),
      text: `If your transfer reduces your portfolio balance below the ${formatMoney(move.minInitialDeposit)} minimum, we will sell all your investments and move the total balance out of this portfolio.`,
    },
    {
      holds: isContributionToPension(move),
      text: 'Moving cash into a pension portfolio. This transfer will be considered a Net Contribution and you will typically not be able to access these funds until retirement.',
    },
  ].filter(({ holds }) => holds)
