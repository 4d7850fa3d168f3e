/*
 * Pins down the messages for buying and selling amounts, including which one wins when several
 * could apply, and which cash figure a payer's balance is taken from. Amounts are strings
 * throughout, so the cases also cover precision that numbers would lose.
 */
import { aPortfolio } from '@/testing'
import { getBuyError, getSellError } from './amountErrors'
import { getBuyLimits } from './buyLimits'

const own = { availableBalance: '250.00', remainingISAAllowance: undefined, isCash: false }
/**
 * The balance exceeds the allowance, so 600 passes the first check and fails the second. The
 * message shows whole pounds, yet 500.40 itself is accepted.
 */
const intoISA = { availableBalance: '900.00', remainingISAAllowance: '500.40', isCash: true }

test.each([
  ['', own, 'Amount can’t be empty'],
  ['250', own, undefined],
  ['250.01', own, 'Not enough in your portfolio'],
  ['250.01', { ...own, isCash: true }, 'Not enough in your cash account'],
  ['0.99', own, 'Must be at least £1'],
  ['1', own, undefined],
  ['500.40', intoISA, undefined],
  ['600', intoISA, 'Amount cannot exceed remaining ISA allowance: £500'],
  // The platform's figure has more digits than a floating-point number.
  ['90071992547409.93', { ...own, availableBalance: '90071992547409.92' }, 'Not enough in your portfolio'],
  ['5000', { ...own, availableBalance: undefined }, undefined],
])('buying for "%s" with %j: %s', (amount, limits, error) => {
  expect(getBuyError(amount, limits)).toBe(error)
})

// The two cash figures differ on purpose, so the result reveals which was read: a cash portfolio
// pays from what can be moved, the other from what can be invested.
test.each([
  ['CASH', '80.00'],
  ['DIY', '50.00'],
] as const)('a portfolio of the type %s can pay £%s', (manage_type, cash) => {
  const payer = aPortfolio({
    manage_type,
    available_to_move_cash: '80.00',
    available_to_invest_cash: '50.00',
  })
  expect(getBuyLimits(payer, aPortfolio()).availableBalance).toBe(cash)
})

const small =
  'Partial sales which may result in very small holdings are restricted. Please amend or Sell all.'

test.each([
  ['', '1000', 'Amount can’t be empty'],
  ['990', '1000', undefined],
  ['990.01', '1000', small],
  ['1000', '1000', undefined],
  ['1000.01', '1000', 'Not enough in your portfolio'],
  ['0.50', '1000', 'Must be at least £1'],
  // "Sell all" takes the platform's own figure; the same in whole pence is only a part.
  ['1234.5678', '1234.5678', undefined],
  ['1234.56', '1234.5678', small],
  ['0.50', '0.50', undefined],
  ['0.30', '0.50', 'Must be at least £1'],
  ['5', '0.00', 'Not enough in your portfolio'],
  ['0', undefined, 'Must be at least £1'],
])('selling for "%s" of %s: %s', (amount, value, error) => {
  expect(getSellError(amount, value)).toBe(error)
})
