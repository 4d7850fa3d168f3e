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

/** Writes an ISO date or moment in local time. Digits that are no such date yet are laid into the pattern. */
export const formatDate = (text: Text, pattern = DISPLAY_DATE_FORMAT) => {
  if (typeof text !== 'string') return ''
  // The parser also takes a year or a century alone, which would swallow a half-typed date.
  const date = /^\d{4}-?\d{2}-?\d{2}/.test(text) ? parseISO(text) : undefined
  return date && isValid(date) ? format(date, pattern) : formatByPattern(text, pattern)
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

export const formatDateRange = (range: DateRange | null | undefined) => {
  if (!range || !isValid(range.from) || !isValid(range.to)) return ''
  const { from, to } = range
  if (isSameDay(from, to)) return format(to, 'dd MMM yyyy')
  const start = isSameMonth(from, to) ? 'd' : isSameYear(from, to) ? 'd MMM' : 'd MMM yyyy'
  return `${format(from, start)}–${format(to, 'd MMM yyyy')}`
}
