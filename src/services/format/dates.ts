import { format } from 'date-fns/format'
import { isSameDay } from 'date-fns/isSameDay'
import { isSameMonth } from 'date-fns/isSameMonth'
import { isSameYear } from 'date-fns/isSameYear'
import { isValid } from 'date-fns/isValid'
import { parse } from 'date-fns/parse'
import { parseISO } from 'date-fns/parseISO'
import { formatByPattern } from './formatByPattern'

/** How the platform reads and writes days. */
export const BACKEND_DATE_FORMAT = 'yyyy-MM-dd'

const DISPLAY_DATE_FORMAT = 'dd/MM/yyyy'

type Text = string | null | undefined

/** An invalid date when the text doesn't fit the pattern. */
export const convertToDate = (text: Text, pattern = BACKEND_DATE_FORMAT): Date => {
  const date = parse(text ?? '', pattern, new Date())
  // The parser takes a year that is still being typed, "19", for the year 19.
  return date.getFullYear() < 1000 ? new Date(Number.NaN) : date
}

/** Reads a day as midnight here, whatever the time zone. Undefined for what is neither an ISO day nor an ISO moment. */
export const parseDate = (text: Text) => {
  // The parser also takes a year or a century alone, which would swallow a half-typed date.
  const date = text && /^\d{4}-?\d{2}-?\d{2}/.test(text) ? parseISO(text) : undefined
  return date && isValid(date) ? date : undefined
}

/** Writes an ISO date or moment in local time. Digits that are no such date yet are laid into the pattern. */
export const formatDate = (text: Text, pattern = DISPLAY_DATE_FORMAT) => {
  if (typeof text !== 'string') return ''
  const date = parseDate(text)
  return date ? format(date, pattern) : formatByPattern(text, pattern)
}

/** `pattern` is that of the text. */
export const formatDateToBackend = (text: Text, pattern = DISPLAY_DATE_FORMAT) => {
  if (typeof text !== 'string') return ''
  const date = convertToDate(text, pattern)
  return isValid(date) ? format(date, BACKEND_DATE_FORMAT) : formatByPattern(text, BACKEND_DATE_FORMAT)
}

export interface DateRange {
  from: Date
  to: Date
}

/** The days as the client's calendar shows them: by way of UTC a summer midnight would be the day before. */
export const toBackendPeriod = ({ from, to }: DateRange) => ({
  date_from: format(from, BACKEND_DATE_FORMAT),
  date_to: format(to, BACKEND_DATE_FORMAT),
})

export const formatDateRange = (range: DateRange | null | undefined) => {
  if (!range || !isValid(range.from) || !isValid(range.to)) return ''
  const { from, to } = range
  if (isSameDay(from, to)) return format(to, 'dd MMM yyyy')
  const start = isSameMonth(from, to) ? 'd' : isSameYear(from, to) ? 'd MMM' : 'd MMM yyyy'
  return `${format(from, start)}–${format(to, 'd MMM yyyy')}`
}
