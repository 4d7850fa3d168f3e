/*
 * Pins down the two pure rules of the funding screen: how long a nomination blocks the next one,
 * and which plan stands for a portfolio.
 */
import type { DirectDebitSubscription, OpenBankingPayment } from '@/api'
import { aBankAccount, aPortfolio } from '@/testing'
import { getNominationLimit } from './getNominationLimit'
import { getPlanEntries } from './getPlanEntries'

// The first two rows lie before the nomination, and the count stays at 0 rather than going
// negative. A minute before noon on 10 February 30 whole days have passed and the limit holds; at
// noon it is 31, and it lifts.
test.each([
  ['2026-01-10T11:59:00Z', { daysFromNomination: 0 }],
  ['2026-01-09T11:00:00Z', { daysFromNomination: 0 }],
  ['2026-01-11T12:00:00Z', { daysFromNomination: 1 }],
  ['2026-02-10T11:59:00Z', { daysFromNomination: 30 }],
  ['2026-02-10T12:00:00Z', undefined],
])('a nomination of 10 January at noon, seen at %s', (now, limit) => {
  const nominated = aBankAccount({ manually_nominated_dt: '2026-01-10T12:00:00Z' })
  expect(getNominationLimit(nominated, new Date(now))).toEqual(limit)
})

test('a client who has never chosen an account may do so', () => {
  expect(getNominationLimit(null)).toBeUndefined()
  expect(getNominationLimit(aBankAccount({ manually_nominated_dt: null }))).toBeUndefined()
})

test('a portfolio shows one plan, its direct debit first', () => {
  // Portfolio 2 has both kinds and keeps the debit, 3 has neither and drops out, and the payment
  // for 9 has no portfolio to join.
  const portfolios = [1, 2, 3].map((id) => aPortfolio({ id }))
  const debits = [{ goal: 2, amount: '20.00' }] as DirectDebitSubscription[]
  const payments = [1, 2, 9].map((portfolio_id) => ({
    portfolio_id,
    amount: '10.00',
  })) as OpenBankingPayment[]
  expect(getPlanEntries(portfolios, debits, payments)).toMatchObject([
    { type: 'OPEN_BANKING', payment: { portfolio_id: 1, amount: '10.00' } },
    { type: 'DIRECT_DEBIT', payment: { portfolio_id: 2, amount: '20.00' } },
  ])
})
