import type { Day } from '../../src/api/records/common'
import type { Security, SecurityHistory, SecurityTotalReturns } from '../../src/api/records/securities'
import { addDays, addMonths, daysBetween } from '../days'
import { percentOf } from '../money/amount'
import { eachPeriod, startOf } from '../money/history'
import { DAYS_A_YEAR, levelOf, YEARS_KEPT } from './market'

/** Days between two points of the longest chart, which needs none for each day. */
const STEP_OF_MAX = 7

export const priceOn = (security: Security, day: Day, today: Day) =>
  Number((Number(security.share_price) * levelOf(security, daysBetween(day, today))).toFixed(2))

const firstDay = (today: Day) => addMonths(today, -12 * YEARS_KEPT)

const daysFrom = (start: Day, today: Day, step = 1): Day[] => {
  const length = daysBetween(start, today)
  // Counted from today, so that the last point is always there.
  return Array.from({ length: Math.floor(length / step) + 1 }, (_, place) =>
    addDays(today, -place * step),
  ).reverse()
}

export const historyOf = (security: Security, today: Day): SecurityHistory => ({
  history: {
    daily: daysFrom(firstDay(today), today).map((date) => ({
      date,
      share_price: priceOn(security, date, today).toFixed(2),
    })),
  },
  stats: eachPeriod((period) => {
    const start = priceOn(security, startOf(period, today) ?? firstDay(today), today)
    const gained = priceOn(security, today, today) - start
    return { return_money: gained.toFixed(2), return_percent: percentOf(gained, start).toFixed(2) }
  }),
})

/** What the price has gained and the fund paid out since the period began, for each share. */
const gainedSince = (security: Security, start: Day, day: Day, today: Day) => {
  const income =
    (Number(security.share_price) * Number(security.estimated_yield ?? 0) * daysBetween(start, day)) /
    (100 * DAYS_A_YEAR)
  return priceOn(security, day, today) - priceOn(security, start, today) + income
}

export const totalReturnsOf = (security: Security, today: Day): SecurityTotalReturns => {
  const daysOf = eachPeriod((period) => {
    const start = startOf(period, today)
    return start ? daysFrom(start, today) : daysFrom(firstDay(today), today, STEP_OF_MAX)
  })
  const gainedBy = (start: Day, day: Day) => gainedSince(security, start, day, today)
  return {
    history: eachPeriod((period) => {
      const days = daysOf[period]
      return days.map((date) => ({ date, total_returns: gainedBy(days[0]!, date).toFixed(2) }))
    }),
    stats: eachPeriod((period) => {
      const [start = today] = daysOf[period]
      const gained = gainedBy(start, today)
      return {
        return_money: gained.toFixed(2),
        return_percent: percentOf(gained, priceOn(security, start, today)).toFixed(2),
      }
    }),
  }
}
