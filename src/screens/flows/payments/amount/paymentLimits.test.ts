/*
 * Checks the least and the most payment against store states built from a few actions. In each
 * case portfolio 1 is the one paid into.
 */
import type { Allowance, Options, Portfolio } from '@/api'
import { ClientActions, DictionaryActions, PortfolioActions, stateAfter } from '@/store'
import { aPortfolio } from '@/testing'
import { getLeastPayment, getMostPayment } from './paymentLimits'

const paid = '2026-01-05'
const minimum = DictionaryActions.setDictionary({ options: { initial_deposit_min: 100 } as Options })

/**
 * Ids count from 1 in the order given, and a portfolio has no first payment unless the case sets
 * one.
 */
const hold = (...portfolios: Partial<Portfolio>[]) =>
  PortfolioActions.setPortfolios({
    portfolios: portfolios.map((portfolio, at) =>
      aPortfolio({ id: at + 1, first_topup: null, ...portfolio }),
    ),
  })

// A payment into portfolio 2 leaves the least for a DIY portfolio 1 at 100, but brings it down to
// 1 for cash.
test.each<[string, Partial<Portfolio>[], number]>([
  ['the first into a portfolio', [{ manage_type: 'DIY' }, { first_topup: paid }], 100],
  ['a later one', [{ manage_type: 'DIY', first_topup: paid }], 1],
  ["the client's very first, into cash", [{ manage_type: 'CASH' }, {}], 100],
  ['the first into cash, after one elsewhere', [{ manage_type: 'CASH' }, { first_topup: paid }], 1],
])('the least payment: %s', (_, portfolios, least) => {
  expect(getLeastPayment(stateAfter(minimum, hold(...portfolios)), 1)).toBe(least)
})

test('an ISA takes what its allowance leaves; nothing else has a most', () => {
  const isa = { remaining_allowance: '12500.50' } as Allowance
  const allowances = ClientActions.setClientAllowances({ allowances: { isa, sipp: null } })
  const state = stateAfter(allowances, hold({ regulatory_type: 'ISA' }, { regulatory_type: 'SIPP' }))
  // The allowance '12500.50' is a string and comes out as the number 12500.5.
  expect([getMostPayment(state, 1), getMostPayment(state, 2)]).toEqual([12500.5, undefined])
})
