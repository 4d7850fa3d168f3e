import type { Decimal, Portfolio } from '@/api'
import { add, compare } from '@/services'
import { hasPreset, isManaged } from '@/store'

/** What leaves the portfolio when the client asks for this sum: the screens show it, and the request carries it. */
export const getWithdrawal = (portfolio: Portfolio, debit: Decimal) => {
  // A managed portfolio sells investments as needed.
  const cash = hasPreset(portfolio) ? portfolio.withdrawable_cash : portfolio.safe_withdrawable_cash
  // As a text, whichever way it has come.
  const available = compare(cash, 0) > 0 ? add(cash, 0) : '0'
  // Without a recommended preset a managed portfolio is only paid out as a whole. Null says so, a missing field
  // doesn't.
  const isWhole = isManaged(portfolio) && portfolio.preset_recommended === null
  return { hasPreset: hasPreset(portfolio), cash, available, isWhole, amount: isWhole ? available : debit }
}
