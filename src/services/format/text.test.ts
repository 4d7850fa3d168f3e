/*
 * Pins how typed text is tidied for display: digits put into a pattern, names, multi-line texts,
 * phone numbers and counts. Most cases are tables of an input and its exact result.
 */
import { formatByPattern } from './formatByPattern'
import { formatPhone } from './formatPhone'
import { formatName, formatOrdinal, formatText, pluralize } from './text'

// The pattern ends where the digits do, so "1234" gets no trailing dash, and digits beyond the
// pattern are dropped.
test.each([
  ['123456', '99-99-99', '12-34-56'],
  ['1234', '99-99-99', '12-34'],
  ['12-34-5678', '99-99-99', '12-34-56'],
  ['7', '(999) 999-9999', '(7'],
  ['', '(999) 999-9999', ''],
  [undefined, '99', ''],
])('%p in the pattern %p becomes %p', (text, pattern, expected) => {
  expect(formatByPattern(text, pattern)).toBe(expected)
})

// A run of separators shrinks to its first one, and one left at either end goes. Each letter after
// a separator is a capital, and the last name is cut at 30 characters.
test.each([
  ["  mary--ANNE  o'neil ", "Mary-Anne O'Neil"],
  ["o'brien-smith", "O'Brien-Smith"],
  ['élodie martin', 'Élodie Martin'],
  ['łUKASZ ØSTERGÅRD', 'Łukasz Østergård'],
  ['o’’brien’', 'O’Brien'],
  ['o‘neill-o´hara', 'O‘Neill-O´Hara'],
  ['İREM YALÇİN', 'İrem Yalçin'],
  ['wolfeschlegelsteinhausenbergerdorff', 'Wolfeschlegelsteinhausenberger'],
])('the name %p becomes %p', (text, expected) => {
  expect(formatName(text)).toBe(expected)
})

test('trims each line and keeps the empty ones', () => {
  expect(formatText('  First.\r\n\n    Second.  ')).toBe('First.\n\nSecond.')
  expect(formatText(undefined)).toBe('')
})

test('groups the digits of a phone number as its country does', () => {
  expect(formatPhone('+447400123456')).toBe('+44 7400 123456')
  expect(formatPhone(null)).toBe('')
})

test('counts', () => {
  expect([0, 1, 3].map((count) => pluralize(count, 'day'))).toEqual(['0 days', '1 day', '3 days'])
  expect(pluralize(2, 'match', 'es')).toBe('2 matches')
  // 11 to 13 take "th" although they end in 1 to 3, and so does 111: its tens digit is 1 as well.
  expect([1, 2, 3, 4, 11, 12, 13, 21, 22, 111].map(formatOrdinal).join(' ')).toBe(
    '1st 2nd 3rd 4th 11th 12th 13th 21st 22nd 111th',
  )
})
