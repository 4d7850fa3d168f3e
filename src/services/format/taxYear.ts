import { set } from 'date-fns/set'
import { subMonths } from 'date-fns/subMonths'
import { subYears } from 'date-fns/subYears'
import type { DateRange } from './dates'

const april = 3

/** The calendar year in which the current UK tax year began, on 6 April. */
export const taxYear = (now = new Date()) => {
  const year = now.getFullYear()
  return now < new Date(year, april, 6) ? year - 1 : year
}

/** The range of a named period; undefined for any other key, such as a range that the client has picked. */
export const transformDate = (key?: string | null, now = new Date()): DateRange | undefined => {
  const year = taxYear(now)
  const inApril = (year: number, date: number) => set(now, { year, month: april, date })
  switch (key) {
    case 'month':
      return { from: subMonths(now, 1), to: now }
    case 'year':
      return { from: subYears(now, 1), to: now }
    case 'currentTaxYear':
      return { from: inApril(year, 6), to: now }
    case 'prevTaxYear':
      return { from: inApril(year - 1, 6), to: inApril(year, 5) }
  }
}
