/*
 * Checks the texts in which money, percentages, small shares and typed numbers appear. Many rows
 * sit on a boundary: zero, halves, negative amounts, absent values and numbers too long for
 * floating point.
 */
import { formatMinimalPercent } from './formatMinimalPercent'
import { formatMoney } from './formatMoney'
import { formatNumber } from './formatNumber'
import { formatPercent } from './formatPercent'

const pence = { isFloat: true }
const bothPence = { isFloat: true, requiredPence: true }

test.each([
  [1234.5, {}, '£1,234'],
  ['1234.50', {}, '£1,234'],
  [99.99, undefined, '£99'],
  ['-0.01', {}, '-£1'],
  ['99999999', {}, '£99,999,999'],
  ['1234.50', pence, '£1,234.50'],
  ['1234.00', pence, '£1,234'],
  ['1234.00', bothPence, '£1,234.00'],
  [1234.999, pence, '£1,235'],
  [1.005, pence, '£1.01'],
  [-1234.5, pence, '-£1,234.50'],
  ['0.00', bothPence, '£0'],
  ['-0.00', pence, '£0'],
  ['0.004', pence, '£0'],
  ['0.004', { isFloat: true, displayZero: false }, '<£0.01'],
  ['0.00', { isFloat: true, displayZero: false }, '£0'],
  ['123456789012345678.91', pence, '£123,456,789,012,345,678.91'],
  [undefined, {}, ''],
  [null, bothPence, ''],
  ['', {}, ''],
  ['soon', {}, ''],
  [Number.NaN, {}, ''],
])('%p with %p reads as money %p', (amount, options, expected) => {
  expect(formatMoney(amount, options)).toBe(expected)
})

// Zero takes neither a plus nor decimals, even when both are asked for.
test.each([
  [12.345, {}, '12.35%'],
  ['12.50', {}, '12.5%'],
  ['100.00', {}, '100%'],
  [12.5, { fullFractionalLength: true }, '12.50%'],
  [12.5, { withPlus: true }, '+12.5%'],
  ['-3.10', { withPlus: true }, '-3.1%'],
  ['60.05', { fractionalLength: 1 }, '60.1%'],
  [12.6, { isFloat: false }, '13%'],
  [20, { isFloat: false }, '20%'],
  [0.001, {}, '0%'],
  ['0.00', { fullFractionalLength: true, withPlus: true }, '0%'],
  [undefined, {}, ''],
  [Number.POSITIVE_INFINITY, {}, ''],
])('%p with %p reads as %p', (value, options, expected) => {
  expect(formatPercent(value, options)).toBe(expected)
})

// The smallest step itself is shown as it is; only a share below it gets the sign. With no
// decimals asked for, the step is still 0.1.
test.each([
  ['0.05', {}, '<\u202f0.1%'],
  [0.1, {}, '0.1%'],
  ['12.34', {}, '12.3%'],
  [12.96, {}, '13%'],
  [0.004, { fractionalLength: 2 }, '<\u202f0.01%'],
  [0.05, { fractionalLength: 0 }, '<\u202f0.1%'],
  [-5, {}, '0%'],
  [null, {}, '—'],
])('%p with %p reads as the share %p', (value, options, expected) => {
  expect(formatMinimalPercent(value, options)).toBe(expected)
})

// Empty text counts as 0, but an absent one stays empty. Working on text keeps all twenty digits
// and avoids an exponent for "0.0000001".
test.each([
  ['007', '7'],
  ['£1,234.50', '1234.5'],
  ['0.0000001', '0.0000001'],
  ['12345678901234567890', '12345678901234567890'],
  ['.5', '0.5'],
  ['7.', '7'],
  ['000', '0'],
  ['', '0'],
  ['.', 'NaN'],
  ['1.2.3', 'NaN'],
  [undefined, ''],
])('the typed number %p becomes %p', (text, expected) => {
  expect(formatNumber(text)).toBe(expected)
})
