import type { Options, Portfolio } from '@/api'
import { DictionaryActions, PortfolioActions, stateAfter } from '@/store'
import { aPortfolio } from '@/testing'
import { getLeastPayment, getMostPayment } from './paymentLimits'

const paid = '2026-01-05'
const minimum = DictionaryActions.setDictionary({ options: { initial_deposit_min: 100 } as Options })

const hold = (...portfolios: Partial<Portfolio>[]) =>
  PortfolioActions.setPortfolios({
    portfolios: portfolios.map((portfolio, at) =>
      aPortfolio({ id: at + 1, first_topup: null, ...portfolio }),
    ),
  })

test.each<[string, Partial<Portfolio>[], number]>([
  ['the first into a portfolio', [{ manage_type: 'DIY' }, { first_topup: paid }], 100],
  ['a later one', [{ manage_type: 'DIY', first_topup: paid }], 1],
  ["the client's very first, into cash", [{ manage_type: 'CASH' }, {}], 100],
  ['the first into cash, after one elsewhere', [{ manage_type: 'CASH' }, { first_topup: paid }], 1],
])('the least payment: %s', (_, portfolios, least) => {
  expect(getLeastPayment(stateAfter(minimum, hold(...portfolios)), 1)).toBe(least)
})

test('without the figures of the platform £1 is the least, and an ISA takes nothing', () => {
  const state = stateAfter(hold({ regulatory_type: 'ISA' }, { regulatory_type: 'SIPP' }))
  expect(getLeastPayment(state, 1)).toBe(1)
  expect([getMostPayment(state, 1), getMostPayment(state, 2)]).toEqual([0, undefined])
})
