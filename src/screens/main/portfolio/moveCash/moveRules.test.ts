/*
 * Checks the rules of a move as plain functions, without a store or a screen. Each row names only
 * what differs from an ordinary move, and aMove fills in the rest.
 */
import type { Portfolio } from '@/api'
import { aPortfolio } from '@/testing'
import type { Move } from './moveRules'
import { getAmountError, getNotices, getSumToMove } from './moveRules'

type Given = Omit<Move, 'from' | 'to'> & { from?: Partial<Portfolio>; to?: Partial<Portfolio> }

/**
 * With a first top-up in place, neither end counts as waiting for its first payment unless a row
 * says so.
 */
const own = { manage_type: 'DIY', regulatory_type: 'GIA', first_topup: '2026-01-05' } as const
const managed = { manage_type: 'MANAGED' } as const
const isa = { regulatory_type: 'ISA' } as const
const unfunded = { ...managed, first_topup: null }

/**
 * The row's limits are spread last, so one given as undefined really removes the default of 100 or
 * 120.99.
 */
const aMove = ({ from, to, ...limits }: Given): Move => ({
  from: aPortfolio({ ...own, available_to_move_cash: '150.10', ...from }),
  to: aPortfolio({ ...own, ...to }),
  minInitialDeposit: 100,
  remainingISAAllowance: '120.99',
  ...limits,
})

// 150.10 less the minimum of 100 is 50.10. Asking for that leaves exactly 100, so it moves as
// typed; 50.11 would leave 99.99, so all 150.10 goes. From 99.00 even 1 takes everything.
test.each<[Given, string, string]>([
  [{ from: managed }, '50.10', '50.10'],
  [{ from: managed }, '50.11', '150.10'],
  [{ from: { ...managed, available_to_move_cash: '99.00' } }, '1', '99.00'],
  [{ from: managed, minInitialDeposit: undefined }, '150', '150'],
  [{ from: { manage_type: 'SELF_SELECTED' } }, '150', '150'],
  [{}, '150', '150'],
])('with %j, %s moves %s, and a whole balance is announced', (given, typed, sum) => {
  expect(getSumToMove(aMove(given), typed)).toBe(sum)
  const isAnnounced = getNotices(aMove(given), typed).some(({ text }) =>
    text.includes('below the £100 minimum'),
  )
  // Works because no row types the whole balance of a managed portfolio: the notice would hold
  // there too, with a sum equal to what was typed.
  expect(isAnnounced).toBe(sum !== typed)
})

const empty = 'Amount can’t be empty'
/**
 * The allowance is 120.99, but the message shows whole pounds.
 */
const aboveAllowance = 'Amount can’t exceed remaining ISA allowance: £120'
const aboveCash = 'Amount can’t be greater than available'

// The order of the checks matters: 0 for an unfunded managed portfolio reads as below the minimum,
// not as empty. 60 from a managed portfolio is within the allowance of 120.99, yet fails, because
// the whole 150.10 would leave.
test.each<[Given, string, string | undefined]>([
  [{ to: unfunded }, '', empty],
  [{}, '0', empty],
  [{}, '0.01', undefined],
  [{ to: unfunded }, '0', 'Amount must be at least £100'],
  [{ to: { ...unfunded, manage_type: 'SELF_SELECTED' } }, '99.99', 'Amount must be at least £100'],
  [{ to: unfunded }, '100', undefined],
  [{ to: unfunded, minInitialDeposit: undefined }, '5', undefined],
  [{ to: managed }, '5', undefined],
  [{ to: isa }, '120.99', undefined],
  [{ to: isa }, '200', aboveAllowance],
  [{ from: managed, to: isa }, '50.10', undefined],
  [{ from: managed, to: isa }, '60', aboveAllowance],
  [{ from: isa, to: isa }, '150', undefined],
  [{ to: isa, remainingISAAllowance: undefined }, '150', undefined],
  [{}, '150.10', undefined],
  [{}, '150.11', aboveCash],
  [{ from: managed }, '150.11', aboveCash],
  [{ from: { available_to_move_cash: undefined } }, '1', aboveCash],
])('with %j, "%s" reads %s', (given, typed, error) => {
  expect(getAmountError(aMove(given), typed)).toBe(error)
})
