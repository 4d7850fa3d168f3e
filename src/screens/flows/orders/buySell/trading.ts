import type { Decimal, Security } from '@/api'
import { compare } from '@/services'

interface Traded {
  is_trading_available?: boolean | null
  target_weight?: Decimal | null
}

/** An ETF of the order as the range and the portfolio know it. */
export type OrderSecurity = Partial<Security> & Traded & { available_value?: Decimal }

/** An ETF whose state isn't known counts as tradable in an order for the whole portfolio, but not on its own. */
const isOff = ({ is_trading_available }: Traded, isAlone: boolean) =>
  isAlone ? !is_trading_available : is_trading_available === false

/** A purchase leaves out what can't be traded unless it has a weight; a sale needs every ETF. */
export const judgeTrading = <ETF extends Traded>(
  securities: ETF[],
  { isSelling, isAlone }: { isSelling: boolean; isAlone: boolean },
) => {
  const off = securities.filter((security) => isOff(security, isAlone))
  return {
    isTradingEnabled: off.length < securities.length && !(isSelling && off.length > 0),
    noTradingSecuritiesWithWeights: off.filter(({ target_weight }) => compare(target_weight, 0) > 0),
  }
}
