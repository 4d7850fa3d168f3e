import type { Decimal, PendingOrder } from '@/api'
import { compare, roundHalfUp, toNumber } from '@/services'

export type OrderLine = PendingOrder['securities'][number]

const titles: Record<OrderLine['trade_type'], (count: number) => string> = {
  BUY: (count) => `Buy ${count} ${getSecurityWord(count)}`,
  SELL: (count) => `Sell ${count} ${getSecurityWord(count)}`,
  UNCHANGED: () => 'Unchanged securities',
}

const getSecurityWord = (count: number) => (count === 1 ? 'security' : 'securities')

const tradeTypes = ['BUY', 'SELL', 'UNCHANGED'] as const

/** What is bought, sold and kept, the greatest amount first in each. */
export const groupLines = (lines: OrderLine[]) => {
  const sorted = [...lines].sort(
    (first, second) =>
      compare(second.amount, first.amount) || compare(second.weight_after, first.weight_after),
  )
  return tradeTypes
    .map((type) => ({ type, lines: sorted.filter((line) => line.trade_type === type) }))
    .filter((group) => group.lines.length > 0)
    .map((group) => ({ ...group, title: titles[group.type](group.lines.length) }))
}

/** How many shares are traded: an estimate, so to two decimals at most. */
export const formatShares = (quantity: Decimal) => {
  if (compare(quantity, 0) <= 0) return '0'
  return compare(quantity, '0.01') < 0 ? '< 0.01' : String(toNumber(roundHalfUp(quantity, 2)))
}
