import type { Day } from '../../src/api/records/common'
import type { Security } from '../../src/api/records/securities'
import { levelOf, swingOf } from '../catalogue/market'
import { securityOf } from '../catalogue/range'
import { addDays, daysBetween, todayOf } from '../days'
import type { Units } from '../money/amount'
import { apportion, sum, toPence } from '../money/amount'
import { contributedUntil, eachPeriod, returnOf, returnOn, startOf } from '../money/history'
import type { PortfolioState } from '../money/state'
import { balanceOf } from '../money/state'
import { runningTotals, stepsOf } from '../randomWalk'
import type { World } from '../world'
import { DAYS_TO_BUY } from './books'

/** How far a portfolio strays from the prices of its ETFs, as a part of their swing. */
const OWN_SWING = 0.25
/** Above the ids of portfolios and ETFs, so that no two walks are alike. */
const SEED_STEP = 10_000
const DAYS_A_MONTH = 30

interface Held {
  security: Security
  value: Units
}

/** The return of each day since the first payment: the moves of its ETFs and a walk of its own, bent to end at today's. */
const walkReturns = (portfolio: PortfolioState, held: Held[], first: Day, today: Day): Units[] => {
  const length = daysBetween(first, today)
  const average = (of: (security: Security) => number) =>
    sum(held.map(({ security, value }) => value * of(security))) / balanceOf(portfolio)
  const swing = average(swingOf)
  const days = Array.from({ length: length + 1 }, (_, place) => ({
    invested: contributedUntil(portfolio, addDays(first, place - DAYS_TO_BUY)),
    move: average(
      (security) => levelOf(security, length - place) / levelOf(security, length - place + 1) - 1,
    ),
  }))
  const progress = runningTotals(days.map(({ invested }) => invested))
  const dip = -swing * contributedUntil(portfolio, first)

  // Tries other walks until one has a bad time, which a client should see.
  for (let seed = portfolio.settings.id + SEED_STEP; ; seed += SEED_STEP) {
    const steps = stepsOf(seed, days.length)
    const walked = runningTotals(
      days.map(({ invested, move }, place) => invested * (move + OWN_SWING * swing * steps[place]!)),
    )
    const lacking = returnOf(portfolio) - walked[length]!
    const returns = walked.map((each, place) =>
      toPence(each + (lacking * progress[place]!) / progress[length]!),
    )
    if (returns.some((each) => each < dip)) return returns
  }
}

/** Each ETF gets what its price has gained since `levelThen`; the rest of the total is divided by value. */
const shareOut = (total: Units, held: Held[], levelThen: (security: Security) => number): Units[] => {
  const byPrice = held.map(({ security, value }) => toPence(value * (1 - levelThen(security))))
  const rest = apportion(
    total - sum(byPrice),
    held.map(({ value }) => value),
  )
  return byPrice.map((gain, place) => gain + rest[place]!)
}

/** Gives a portfolio that was funded so many months ago its past, and each of its ETFs a part in it. */
export const seedReturns = (world: World, portfolio: PortfolioState, months: number) => {
  const today = todayOf(world)
  const { holdings, settings } = portfolio
  const first = settings.first_topup
  if (!first || !holdings.length) return
  const held = holdings.map(({ securityId, value }) => ({ security: securityOf(world, securityId), value }))
  portfolio.past = { first, returns: walkReturns(portfolio, held, first, today) }

  // Bought month by month, so at about the average price.
  const gains = shareOut(
    returnOf(portfolio),
    held,
    (security) =>
      sum(Array.from({ length: months }, (_, month) => levelOf(security, (month + 1) * DAYS_A_MONTH))) /
      months,
  )
  const gainsIn = eachPeriod((period) => {
    const start = startOf(period, today)
    if (!start || start <= first) return gains
    const total = returnOf(portfolio) - returnOn(portfolio, start, today)
    return shareOut(total, held, (security) => levelOf(security, daysBetween(start, today)))
  })
  for (const [place, holding] of holdings.entries()) {
    const gain = gains[place]!
    holding.cost = holding.value - gain
    if (gain) holding.gainedIn = eachPeriod((period) => gainsIn[period][place]! / gain)
  }
}
