import type { Id } from '../../src/api/records/common'
import type { PendingOrder } from '../../src/api/records/money'
import { findSecurity } from '../find'
import type { World } from '../world'
import type { Units } from './amount'
import { apportion, downToPence, exact, PENNY, sum, weightOf } from './amount'
import { quantityOf } from './figures'
import { findHolding } from './holdings'
import type { HoldingState, PortfolioState } from './state'
import { holdingsValueOf } from './state'

/** What an order does to one ETF: above 0 it buys. */
export interface Change {
  securityId: Id
  change: Units
}

const targetOf = ({ target }: HoldingState) => target ?? 0

const tradableOf = (world: World, { holdings }: PortfolioState) =>
  holdings.filter(({ securityId }) => findSecurity(world, securityId)?.is_trading_available)

/** Spreads a purchase by the target weights. Empty when there is nothing to buy. */
export const splitPurchase = (world: World, portfolio: PortfolioState, amount: Units): Change[] => {
  const wanted = tradableOf(world, portfolio).filter((holding) => targetOf(holding) > 0)
  const parts = apportion(amount, wanted.map(targetOf))
  return wanted.map(({ securityId }, place) => ({ securityId, change: parts[place] ?? 0 }))
}

interface Level {
  value: Units
  target: Units
}

/** Which one is further above its target weight. One without a target is above all. */
const compareLevels = (a: Level, b: Level) => {
  const difference = BigInt(a.value) * BigInt(b.target) - BigInt(b.value) * BigInt(a.target)
  return difference > 0n ? 1 : difference < 0n ? -1 : 0
}

const levelOf = (holdings: HoldingState[]): Level => ({
  value: sum(holdings.map(({ value }) => value)),
  target: sum(holdings.map(targetOf)),
})

/** Sells the most overweight ETFs first, down to a common level. Empty when there is too little to sell. */
export const splitSale = (world: World, portfolio: PortfolioState, amount: Units): Change[] => {
  const holdings = tradableOf(world, portfolio)
    .filter(({ value }) => value > 0)
    .sort((a, b) => compareLevels(levelOf([b]), levelOf([a])))
  const last = holdings.findIndex((_, place) => {
    const { value, target } = levelOf(holdings.slice(0, place + 1))
    const next = holdings[place + 1]
    return (
      value >= amount && (!next || compareLevels({ value: value - amount, target }, levelOf([next])) >= 0)
    )
  })
  const sellers = holdings.slice(0, last + 1)
  const { value: all, target } = levelOf(sellers)
  const kept = apportion(all - amount, sellers.map(target ? targetOf : ({ value }) => value), 1)
  return sellers
    .map(({ securityId, value }, place) => ({ securityId, change: (kept[place] ?? 0) - value }))
    .filter(({ change }) => change !== 0)
}

/** Back to the target weights, with what the sales bring. */
export const splitRebalance = (world: World, portfolio: PortfolioState): Change[] => {
  const holdings = tradableOf(world, portfolio)
  const targets = holdings.map(targetOf)
  if (sum(targets) === 0) return []
  const wanted = apportion(sum(holdings.map(({ value }) => value)), targets)
  return holdings.map(({ securityId, value }, place) => {
    const change = (wanted[place] ?? 0) - value
    // Cash comes and goes in whole pence.
    if (change > 0) return { securityId, change: downToPence(change) }
    return { securityId, change: change > -PENNY && wanted[place] ? 0 : change }
  })
}

const TRADE_TYPES = { '1': 'BUY', '0': 'UNCHANGED', '-1': 'SELL' } as const

export const toLines = (
  world: World,
  portfolio: PortfolioState,
  changes: Change[],
): PendingOrder['securities'] => {
  const before = holdingsValueOf(portfolio)
  const after = before + sum(changes.map(({ change }) => change))
  return changes.map(({ securityId, change }) => {
    const value = findHolding(portfolio, securityId)?.value ?? 0
    const security = findSecurity(world, securityId)
    return {
      id: securityId,
      trade_type: TRADE_TYPES[`${Math.sign(change) as -1 | 0 | 1}`],
      amount: exact(Math.abs(change)),
      weight_before: weightOf(value, before),
      weight_after: weightOf(value + change, after),
      quantity_change: exact(security ? quantityOf(Math.abs(change), security) : 0),
    }
  })
}
