import type { Decimal, Portfolio } from '@/api'
import { getWithdrawal } from '@/hooks'
import { compare, isZero, subtract } from '@/services'

/** Why that amount can't be withdrawn, or undefined. */
export const getAmountError = (amount: Decimal, availableBalance: Decimal) => {
  if (isZero(amount)) return 'Please enter a value'
  return compare(amount, availableBalance) > 0 ? 'Cannot exceed available balance' : undefined
}

/** What leaves the portfolio, the balance to show, and what the client should know before. */
export const judgeWithdrawal = (portfolio: Portfolio, debit: Decimal, minInitialDeposit?: number) => {
  const { hasPreset, cash, available, isWhole, amount } = getWithdrawal(portfolio, debit)
  // A negative cash balance is shown as it is.
  const availableBalance = hasPreset ? available : cash
  const rest = subtract(availableBalance, amount)
  return {
    isPortfolioWithPreset: hasPreset,
    isWhole,
    amount,
    availableBalance,
    balanceWillBeLessMinimal:
      hasPreset &&
      !isZero(available) &&
      minInitialDeposit !== undefined &&
      compare(rest, minInitialDeposit) < 0,
    isSafeWithdrawalDIYMaximum: !hasPreset && isZero(rest) && compare(portfolio.withdrawable_cash, cash) > 0,
  }
}
