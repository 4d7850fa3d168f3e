import type { Day, Time } from '../src/api/records/common'
import type { World } from './world'

export const MINUTE = 60_000
const DAY_MS = 86_400_000
const london = new Intl.DateTimeFormat('en-CA', { timeZone: 'Europe/London' })

const toMs = (day: Day) => Date.parse(`${day}T00:00:00Z`)
const toDay = (ms: number): Day => new Date(ms).toISOString().slice(0, 10)

/** The calendar day that a moment falls on in London. */
export const londonDay = (moment: number | Time): Day => london.format(new Date(moment))

/** The platform's day: the one a test has set, or today in London. */
export const todayOf = (world: Pick<World, 'today'>): Day => world.today ?? londonDay(Date.now())

const hourThere = new Intl.DateTimeFormat('en-GB', {
  timeZone: 'Europe/London',
  hour: '2-digit',
  hourCycle: 'h23',
})

/** The moment when London's clocks show that time ('16:30') on that day. */
export const londonTime = (day: Day, time: string): Time => {
  const asIfUTC = Date.parse(`${day}T${time}:00Z`)
  const hoursAhead = (Number(hourThere.format(asIfUTC)) - Number(time.slice(0, 2)) + 24) % 24
  return new Date(asIfUTC - (hoursAhead * DAY_MS) / 24).toISOString()
}

export const addDays = (day: Day, days: number) => toDay(toMs(day) + days * DAY_MS)

export const daysBetween = (from: Day, to: Day) => Math.round((toMs(to) - toMs(from)) / DAY_MS)

/** The same day of another month, or that month's last one. */
export const addMonths = (day: Day, months: number): Day => {
  const date = new Date(toMs(day))
  const dayOfMonth = date.getUTCDate()
  date.setUTCDate(1)
  date.setUTCMonth(date.getUTCMonth() + months)
  const lastDay = new Date(Date.UTC(date.getUTCFullYear(), date.getUTCMonth() + 1, 0)).getUTCDate()
  date.setUTCDate(Math.min(dayOfMonth, lastDay))
  return toDay(date.getTime())
}

export const yearOf = (day: Day) => Number(day.slice(0, 4))

/** 6 April on or before that day. */
export const taxYearStart = (day: Day): Day => {
  const thisYear = `${yearOf(day)}-04-06`
  return day >= thisYear ? thisYear : `${yearOf(day) - 1}-04-06`
}

export const isDay = (value: unknown): value is Day =>
  typeof value === 'string' &&
  /^\d{4}-\d{2}-\d{2}$/.test(value) &&
  !Number.isNaN(toMs(value)) &&
  toDay(toMs(value)) === value

/** The time of day now, on the given day. */
export const nowOn = (day: Day, now = Date.now()): Time => {
  const moment = `${day}T${new Date(now).toISOString().slice(11)}`
  // In summer the last hour of a UTC day is London's next day.
  return londonDay(moment) === day ? moment : new Date(Date.parse(moment) - DAY_MS / 24).toISOString()
}
