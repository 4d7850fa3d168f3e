import type { AssetClass, Id } from '../../src/api/records/common'
import type { Security } from '../../src/api/records/securities'
import { stepsOf } from '../randomWalk'

export const YEARS_KEPT = 5
export const DAYS_A_YEAR = 365.25
const DAYS_KEPT = Math.ceil(YEARS_KEPT * DAYS_A_YEAR) + 1

/** `swing`: the move of an ordinary day. `withMarket`: how much of it all funds make together, up to 1. */
const HABITS: Record<AssetClass, { growth: number; swing: number; withMarket: number }> = {
  STOCK: { growth: 0.07, swing: 0.0065, withMarket: 0.75 },
  BOND: { growth: 0.01, swing: 0.002, withMarket: 0.2 },
  ALTERNATIVE: { growth: 0.05, swing: 0.005, withMarket: 0.2 },
}

/** Yearly growth of the funds that have done better or worse than their kind. */
const GROWTH: Record<Id, number> = {
  1: 0.1,
  2: -0.04,
  4: 0.16,
  5: -0.02,
  8: -0.03,
  9: -0.14,
  11: 0.2,
  16: 0.22,
  17: -0.08,
}

/** How much of its distance from the trend a price keeps from one day to the next. */
const MEMORY = 0.99
const MARKET = stepsOf(1535, DAYS_KEPT)

type Fund = Pick<Security, 'id' | 'type'>

export const swingOf = ({ type }: Fund) => HABITS[type].swing

const walk = ({ id, type }: Fund): number[] => {
  const { growth, swing, withMarket } = HABITS[type]
  const alone = Math.sqrt(1 - withMarket ** 2)
  let offTrend = 0
  return stepsOf(id, DAYS_KEPT).map((step, daysAgo) => {
    if (daysAgo > 0) offTrend = MEMORY * offTrend + swing * (withMarket * MARKET[daysAgo]! + alone * step)
    return Math.exp(offTrend) * (1 + (GROWTH[id] ?? growth)) ** (-daysAgo / DAYS_A_YEAR)
  })
}

const walks = new Map<string, number[]>()

/** A fund's price so many days ago, as a part of today's. It goes by no calendar: every day has the same past. */
export const levelOf = (fund: Fund, daysAgo: number): number => {
  const key = `${fund.type} ${fund.id}`
  if (!walks.has(key)) walks.set(key, walk(fund))
  return walks.get(key)![daysAgo]!
}
