/*
 * Pins the edges of the tax year and of the named periods, with "now" passed in so that the
 * results don't depend on the day of the run.
 */
import { format } from 'date-fns/format'
import { taxYear, transformDate } from './taxYear'

test('the tax year turns at local midnight before 6 April', () => {
  expect(taxYear(new Date('2026-04-05T23:59:59'))).toBe(2025)
  expect(taxYear(new Date('2026-04-06T00:00:00'))).toBe(2026)
})

// A month before 31 March is clamped to 28 February, and 29 February goes back to the 28th. On 1
// March 2026 the current tax year is still 2025, so the previous one starts on 6 April 2024.
test.each([
  ['month', '2026-03-31', '2026-02-28 2026-03-31'],
  ['year', '2028-02-29', '2027-02-28 2028-02-29'],
  ['currentTaxYear', '2026-04-20', '2026-04-06 2026-04-20'],
  ['currentTaxYear', '2026-04-05', '2025-04-06 2026-04-05'],
  ['prevTaxYear', '2026-05-31', '2025-04-06 2026-04-05'],
  ['prevTaxYear', '2026-03-01', '2024-04-06 2025-04-05'],
  ['custom', '2026-03-01', undefined],
])('the period "%s" on %s is %s', (key, today, expected) => {
  // A date with a time but no offset is read as local time, which is also what the tax year is
  // reckoned in.
  const range = transformDate(key, new Date(`${today}T10:00:00`))
  expect(range && [range.from, range.to].map((day) => format(day, 'yyyy-MM-dd')).join(' ')).toBe(expected)
})
