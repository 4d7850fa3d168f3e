import type { Day, Stats } from '../../src/api/records/common'
import type { ContributionPoint, PerformancePoint, Portfolio } from '../../src/api/records/portfolio'
import { addDays, addMonths, daysBetween } from '../days'
import type { Units } from './amount'
import { money, percent, sum } from './amount'
import type { HoldingState, PortfolioState } from './state'
import { balanceOf } from './state'

type Period = keyof Stats

export const contributedOf = ({ contributions }: PortfolioState): Units =>
  sum(contributions.map(({ amount }) => amount))

export const contributedUntil = ({ contributions }: PortfolioState, day: Day): Units =>
  sum(contributions.filter((each) => each.day <= day).map(({ amount }) => amount))

/** Everything above what the client has paid in: prices, income, bonuses, less fees. */
export const returnOf = (portfolio: PortfolioState): Units => balanceOf(portfolio) - contributedOf(portfolio)

export const returnOn = (portfolio: PortfolioState, day: Day, today: Day): Units => {
  const { past } = portfolio
  if (day >= today) return returnOf(portfolio)
  if (!past || day < past.first) return 0
  // Prices stand still while the platform runs.
  return past.returns[daysBetween(past.first, day)] ?? returnOf(portfolio)
}

export const balanceOn = (portfolio: PortfolioState, day: Day, today: Day): Units =>
  contributedUntil(portfolio, day) + returnOn(portfolio, day, today)

const daysOf = ({ settings }: PortfolioState, today: Day): Day[] => {
  const first = settings.first_topup
  if (!first) return []
  return Array.from({ length: daysBetween(first, today) + 1 }, (_, count) => addDays(first, count))
}

export const performanceOf = (portfolio: PortfolioState, today: Day): PerformancePoint[] =>
  daysOf(portfolio, today).map((date) => ({
    date,
    balance: money(balanceOn(portfolio, date, today)),
  }))

export const contributionHistoryOf = (portfolio: PortfolioState, today: Day): ContributionPoint[] =>
  daysOf(portfolio, today).map((date) => ({
    date,
    contributions: money(contributedUntil(portfolio, date)),
  }))

/** The day that a period is compared with; none for the whole time. */
export const startOf = (period: Period, today: Day): Day | null => {
  if (period === 'max') return null
  if (period === 'week') return addDays(today, -7)
  return addMonths(today, { month: -1, six_months: -6, year: -12 }[period])
}

const PERIODS: Period[] = ['week', 'month', 'six_months', 'year', 'max']

export const eachPeriod = <Value>(work: (period: Period) => Value) =>
  Object.fromEntries(PERIODS.map((period) => [period, work(period)])) as Record<Period, Value>

/** Return = balance now - balance then - contributions since. */
export const statsOf = (portfolio: PortfolioState, today: Day): Stats =>
  eachPeriod((period) => {
    const start = startOf(period, today)
    const returnThen = start ? returnOn(portfolio, start, today) : 0
    const gained = returnOf(portfolio) - returnThen
    return { return_money: money(gained), return_percent: percent(gained, balanceOf(portfolio) - gained) }
  })

/** What an ETF has gained. A sale takes its part of the gains of every period along. */
export const holdingStatsOf = ({ value, cost, gainedIn }: HoldingState): Stats =>
  eachPeriod((period) => {
    const gained = Math.round((value - cost) * (gainedIn?.[period] ?? 1))
    return { return_money: money(gained), return_percent: percent(gained, value - gained) }
  })

export const contributionsOf = (portfolio: PortfolioState, today: Day): Portfolio['contributions'] => {
  const total = contributedOf(portfolio)
  const { max: _, ...periods } = eachPeriod((period) => {
    const start = startOf(period, today)
    return money(start ? total - contributedUntil(portfolio, start) : total)
  })
  return { ...periods, total: money(total) }
}
