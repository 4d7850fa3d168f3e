import type { Day, Time } from '../src/api/records'
import type { World } from './world'

// Days are texts, yyyy-MM-dd, and count on the calendar; no time zone can shift them.

const DAY_MS = 86_400_000
const HOUR_MS = 3_600_000

const dayThere = new Intl.DateTimeFormat('en-CA', { timeZone: 'Europe/London' })
const hourThere = new Intl.DateTimeFormat('en-GB', {
  timeZone: 'Europe/London',
  hour: '2-digit',
  hourCycle: 'h23',
})

/** The calendar day that a moment falls on in London. */
export const londonDay = (moment: number | Time): Day => dayThere.format(new Date(moment))

/** The platform's day: the one a test has set, or today in London. */
export const todayOf = (world: Pick<World, 'today'>): Day => world.today ?? londonDay(Date.now())

/** The moment when London's clocks show that time ('16:30') on that day. */
export const londonTime = (day: Day, time: string): Time => {
  const asIfUTC = Date.parse(`${day}T${time}:00Z`)
  const hoursAhead = (Number(hourThere.format(asIfUTC)) - Number(time.slice(0, 2)) + 24) % 24
  return new Date(asIfUTC - hoursAhead * HOUR_MS).toISOString()
}

const toDay = (ms: number): Day => new Date(ms).toISOString().slice(0, 10)

export const addDays = (day: Day, count: number): Day => toDay(Date.parse(day) + count * DAY_MS)

export const daysBetween = (from: Day, to: Day) => Math.round((Date.parse(to) - Date.parse(from)) / DAY_MS)

/** The same day of another month, or that month's last one. */
export const addMonths = (day: Day, count: number): Day => {
  const [year = 0, month = 1, date = 1] = day.split('-').map(Number)
  const lastDate = new Date(Date.UTC(year, month + count, 0)).getUTCDate()
  return toDay(Date.UTC(year, month - 1 + count, Math.min(date, lastDate)))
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
  !Number.isNaN(Date.parse(value)) &&
  toDay(Date.parse(value)) === value
