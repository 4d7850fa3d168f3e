import type { Day, Wrapper } from '../../src/api/records/common'
import { addDays, addMonths, taxYearStart } from '../days'
import type { Units } from '../money/amount'
import { apportion, downToPence, ONE } from '../money/amount'
import type { Contribution } from '../money/state'

const LAST_PAYMENT_DAYS_AGO = 40
const MOST_SHELTERED_PAYMENTS = 6
/** In pounds. */
const ROUND_AMOUNTS = [500, 250, 200, 150, 100, 75, 50, 25, 20, 10, 5]
/** Of all that a general portfolio got, at most so much came month by month. */
const MONTHLY_PART = 0.6

/** A day in each month after the first payment, oldest first. */
const monthlyDays = (first: Day, last: Day): Day[] => {
  const days: Day[] = []
  while (addMonths(last, -days.length) > first) days.unshift(addMonths(last, -days.length))
  return days
}

const intoGeneral = (days: Day[], paidIn: Units): Contribution[] => {
  const pounds = ROUND_AMOUNTS.find((each) => each * ONE * days.length <= paidIn * MONTHLY_PART)
  return pounds ? days.map((day) => ({ day, amount: pounds * ONE })) : []
}

/** Half of what was paid in, within one tax year, so that the allowances show round sums on every day. */
const intoSheltered = (days: Day[], paidIn: Units, last: Day): Contribution[] => {
  const inTaxYear = days.filter((day) => day >= taxYearStart(last)).slice(-MOST_SHELTERED_PAYMENTS)
  const amounts = apportion(
    downToPence(paidIn / 2),
    inTaxYear.map(() => 1),
    ONE,
  )
  return inTaxYear.map((day, place) => ({ day, amount: amounts[place] ?? 0 }))
}

interface Funding {
  wrapper: Wrapper
  first: Day
  paidIn: Units
}

/** A first payment, then monthly ones. */
export const seedPayments = (today: Day, { wrapper, first, paidIn }: Funding): Contribution[] => {
  if (paidIn === 0) return []
  const last = addDays(today, -LAST_PAYMENT_DAYS_AGO)
  const days = monthlyDays(first, last)
  const monthly = wrapper === 'GIA' ? intoGeneral(days, paidIn) : intoSheltered(days, paidIn, last)
  return [{ day: first, amount: monthly.reduce((rest, { amount }) => rest - amount, paidIn) }, ...monthly]
}
