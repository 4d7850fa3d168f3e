import type { UnknownAction } from '@reduxjs/toolkit'
import type { Portfolio } from '@/api'
import type { Plan } from '@/hooks'
import {
  BankAccountActions,
  DictionaryActions,
  FeatureActions,
  RecurringPaymentActions,
  stateAfter,
} from '@/store'
import { aBankAccount, aPortfolio } from '@/testing'
import { getRiskWindow } from '../risk/getRiskWindow'
import { getPlanErrors } from './getPlanErrors'
import { getStartingValues, isPlanChanged, toPlan } from './planForm'

const stored = {
  id: 16,
  initial_deposit: '500.00',
  one_off_payment: null,
  monthly_deposit: null,
  preset: 5,
  term: 10,
  target: null,
} as const
const fresh = aPortfolio({ ...stored, first_topup: null, current_balance: '0.00', regulatory_type: 'ISA' })
const funded: Portfolio = { ...fresh, current_balance: '900.00' }

const minimum = DictionaryActions.setDictionary({ options: { initial_deposit_min: 100 } as never })
const { bank } = aBankAccount()
const openBanking = [
  FeatureActions.setFeatures({ features: { 'recurring-payments-release': true } }),
  BankAccountActions.setBankAccounts({
    accounts: [aBankAccount({ is_nominated: true, bank: { ...bank, recurring_payment_support: true } })],
  }),
]
const directDebit = RecurringPaymentActions.setDirectDebitSubscriptions({
  directDebitSubscriptions: [{ goal: 16 } as never],
})
const weekly = RecurringPaymentActions.setOpenBankingPayments({
  openBankingPayments: [{ portfolio_id: 16, frequency: 'WEEKLY', amount: '25.00' } as never],
})

test.each<[Portfolio, Partial<Plan>, UnknownAction[], string[]]>([
  [fresh, { initial_deposit: null }, [], []],
  [fresh, { initial_deposit: '99.99' }, [], ['Must be at least £100']],
  [fresh, { monthly_deposit: '0' }, [], ['Must be at least £50']],
  [fresh, { monthly_deposit: '10' }, openBanking, []],
  [fresh, { monthly_deposit: '10' }, [...openBanking, directDebit], ['Must be at least £50']],
  // A weekly plan is left as it runs, or becomes one that may start today.
  [funded, { monthly_deposit: '25' }, [weekly], []],
  [funded, { monthly_deposit: '30' }, [weekly], ['Must be at least £50']],
  [fresh, { target: '500' }, [], []],
  [fresh, { target: '499' }, [], ['Target must be more than the initial investment']],
  // Without a known allowance no payment is allowed. The first investment is no longer checked.
  [funded, { initial_deposit: '1', one_off_payment: '0.01' }, [], ['Maximum amount is £0']],
  [{ ...funded, regulatory_type: 'GIA' }, { one_off_payment: '50000' }, [], []],
])('what is wrong with a plan (%#)', (portfolio, plan, actions, messages) => {
  const errors = getPlanErrors(stateAfter(minimum, ...actions), portfolio, { ...stored, ...plan })
  expect(errors.map(({ message }) => message)).toEqual(messages)
})

test.each<[Portfolio, Partial<Plan>, boolean]>([
  [fresh, { initial_deposit: '500', target: '0' }, false],
  [fresh, { initial_deposit: '500.01' }, true],
  [fresh, { term: 11 }, true],
  [fresh, { preset: 6 }, true],
  [fresh, { monthly_deposit: '50' }, true],
  [{ ...fresh, target: '900.00' }, { target: null }, true],
  [{ ...funded, one_off_payment: '25.00' }, { initial_deposit: '1' }, false],
  [funded, { one_off_payment: '25' }, true],
])('whether a plan differs from its portfolio (%#)', (portfolio, plan, isChanged) => {
  expect(isPlanChanged({ ...stored, ...plan }, portfolio, null)).toBe(isChanged)
})

test('a portfolio without amounts starts at the minimum; what is sent is a whole amount or none', () => {
  const bare = { ...fresh, initial_deposit: null, monthly_deposit: '0.00' }
  const form = getStartingValues(stateAfter(minimum), bare)
  expect(toPlan({ ...form, one_off_payment: '12.' })).toEqual({
    initial_deposit: '100',
    one_off_payment: '12',
    monthly_deposit: null,
    preset: 5,
    term: 10,
    target: null,
  })
})

test.each([
  [0, true, 0, 2],
  [3, true, 1, 5],
  [6, true, 4, 6],
  [-1, true, 0, 1],
  [1, false, 0, 4],
  [5, false, 0, 6],
])('of seven presets, around %d (new questionnaire: %s) %d to %d may be chosen', (at, isNew, ...limits) => {
  expect(Object.values(getRiskWindow(at, 7, isNew))).toEqual(limits)
})
