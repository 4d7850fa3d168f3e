/*
 * Checks how days are read, shown and sent, with half-typed and impossible ones among them. Text
 * that is no date keeps its digits, laid into the pattern asked for.
 */
import { isValid } from 'date-fns/isValid'
import { convertToDate, formatDate, formatDateRange, formatDateToBackend } from './dates'

// "05032024" looks like an ISO day of the year 503, but month 20 is invalid, so its digits are
// laid into the pattern.
test.each([
  ['2024-03-05', undefined, '05/03/2024'],
  ['2024-03-05', 'd MMM yyyy', '5 Mar 2024'],
  ['05032024', undefined, '05/03/2024'],
  ['01/021', undefined, '01/02/1'],
  ['0102', undefined, '01/02'],
  [undefined, undefined, ''],
])('%p with the pattern %p shows as %p', (text, pattern, expected) => {
  expect(formatDate(text, pattern)).toBe(expected)
})

test('shows a moment in local time', () => {
  // Built from local parts, so the expected text doesn't depend on the machine's time zone.
  const evening = new Date(2024, 6, 1, 23, 30)
  expect(formatDate(evening.toISOString(), 'dd/MM/yyyy HH:mm')).toBe('01/07/2024 23:30')
})

test.each([
  ['01/02/1990', '1990-02-01'],
  ['2024-03-05T23:30:00.000Z', '2024-03-05'],
  ['', ''],
  [null, ''],
])('%p is sent as %p', (text, expected) => {
  // The moment doesn't fit the day pattern, so its first eight digits are taken without a shift to
  // local time.
  expect(formatDateToBackend(text)).toBe(expected)
})

test('a date typed digit by digit shows what was typed, through the platform form and back', () => {
  // The second day doesn't exist: "31/02/1990" goes out as "3102-19-90" and must still come back
  // whole.
  for (const digits of ['01021990', '31021990']) {
    for (let length = 1; length <= digits.length; length += 1) {
      const typed = formatDate(digits.slice(0, length))
      expect(formatDate(formatDateToBackend(typed))).toBe(typed)
      expect(typed.replace(/\D/g, '')).toBe(digits.slice(0, length))
    }
  }
})

test.each([
  ['1990-02-01', undefined, true],
  ['1990-02-31', undefined, false],
  ['01/02/19', 'dd/MM/yyyy', false],
  ['', undefined, false],
  [undefined, undefined, false],
])('%p with the pattern %p is a date: %p', (text, pattern, expected) => {
  expect(isValid(convertToDate(text, pattern))).toBe(expected)
})

test.each([
  ['2023-04-05', '2024-04-04', '5 Apr 2023–4 Apr 2024'],
  ['2024-04-06', '2024-05-05', '6 Apr–5 May 2024'],
  ['2023-04-06', '2024-04-06', '6 Apr 2023–6 Apr 2024'],
  ['2024-04-05', '2024-04-05', '05 Apr 2024'],
  ['2024-04-01', '2024-04-15', '1–15 Apr 2024'],
  ['2024-04-01', 'later', ''],
])('the range from %p to %p reads %p', (from, to, expected) => {
  expect(formatDateRange({ from: convertToDate(from), to: convertToDate(to) })).toBe(expected)
})
