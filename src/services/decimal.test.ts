/*
 * Checks the decimal arithmetic with chosen cases first, then with random amounts against whole
 * pence. Results of sums and roundings are compared as texts, so the number of decimals matters as
 * much as the value.
 */
import fc from 'fast-check'
import {
  add,
  compare,
  isZero,
  multiply,
  roundDown,
  roundHalfUp,
  subtract,
  sum,
  toFinite,
  toNumber,
} from './decimal'

test.each([
  ['250.00', 250],
  ['-0.5', -0.5],
  [12.5, 12.5],
  [1e-7, 1e-7],
  ['-0.00', 0],
  ['', undefined],
  ['.', undefined],
  ['12abc', undefined],
  ['1,234', undefined],
  [Number.NaN, undefined],
  [Number.POSITIVE_INFINITY, undefined],
  [null, undefined],
  [undefined, undefined],
])('%p reads as %p', (value, expected) => {
  // `toBe` tells -0 from 0, so the row with "-0.00" also proves that the sign of zero is dropped.
  expect(toFinite(value)).toBe(expected)
  expect(toNumber(value)).toBe(expected ?? 0)
})

test('adds, subtracts and multiplies without binary errors', () => {
  expect(add('0.1', '0.2')).toBe('0.3')
  expect(add('1234.5678', 0.01)).toBe('1234.5778')
  expect(subtract('100.00', '100.01')).toBe('-0.01')
  expect(subtract('9007199254740993.01', '0.01')).toBe('9007199254740993.00')
  // Scales add up and zeros stay: 1005 × 100 = 100500 with three decimals.
  expect(multiply('1.005', '100')).toBe('100.500')
  expect(add(1e-7, 1e21)).toBe('1000000000000000000000.0000001')
  expect(sum(['0.1', '0.1', null, '0.1'])).toBe('0.3')
  expect(sum([])).toBe('0')
})

test.each([
  ['10', '9.99', 1],
  ['1.50', 1.5, 0],
  ['-0.01', undefined, -1],
] as const)('compares %p with %p', (first, second, expected) => {
  expect(compare(first, second)).toBe(expected)
})

test('knows zero however it is written', () => {
  expect(isZero('-0.00')).toBe(true)
  expect(isZero('0.001')).toBe(false)
})

// Half up adds half of the last place, then rounds down: 60.05 + 0.05 = 60.10, cut to 60.1. Down
// means towards minus infinity, so -0.5 becomes -1, yet half up it becomes 0.
test.each([
  ['60.05', 1, '60.1', '60.0'],
  [1.005, 2, '1.01', '1.00'],
  ['0.004', 2, '0.00', '0.00'],
  ['999.995', 2, '1000.00', '999.99'],
  ['-0.5', 0, '0', '-1'],
  ['-2.6', 0, '-3', '-3'],
  ['7', 2, '7.00', '7.00'],
])('rounds %p to %p decimals: %p, and down %p', (value, decimals, halfUp, down) => {
  expect(roundHalfUp(value, decimals)).toBe(halfUp)
  expect(roundDown(value, decimals)).toBe(down)
})

test('agrees with whole pence for any amounts', () => {
  const pence = fc.integer({ min: -1e9, max: 1e9 })
  const text = (amount: number) => {
    // At least three digits, so that 5 pence become "005" and then "0.05".
    const digits = String(Math.abs(amount)).padStart(3, '0')
    return `${amount < 0 ? '-' : ''}${digits.slice(0, -2)}.${digits.slice(-2)}`
  }
  fc.assert(
    fc.property(pence, pence, (a, b) => {
      expect(add(text(a), text(b))).toBe(text(a + b))
      expect(subtract(text(a), text(b))).toBe(text(a - b))
      expect(compare(text(a), text(b))).toBe(Math.sign(a - b))
      expect(roundDown(text(a), 0)).toBe(String(Math.floor(a / 100)))
      // The same rule in pence: -50 gives 0 and -51 gives -1.
      expect(roundHalfUp(text(a), 0)).toBe(String(Math.floor((a + 50) / 100)))
    }),
  )
})
