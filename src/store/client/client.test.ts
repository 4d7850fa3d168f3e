import { aClient } from '@/testing'
import { stateAfter } from '../stateAfter'
import { is2FAEnabled, isClientNew } from './predicates'
import { getClient, getClientStats, getISAAllowance, getSignUpErrors } from './selectors'
import { ClientActions } from './slice'

const { apiFailed, resetApiErrors, setClient, setClientStats, setTwoFactor } = ClientActions

test('before the first load the client is new and without two-factor authentication', () => {
  const state = stateAfter()
  expect(isClientNew(getClient(state))).toBe(true)
  expect(is2FAEnabled(getClient(state))).toBe(false)
  expect(getISAAllowance(state)).toBeNull()
})

test('switching two-factor authentication on changes only that field of the record', () => {
  const client = aClient({ tfa: 'DISABLED' })
  const state = stateAfter(setClient({ client }), setTwoFactor({ state: 'ENABLED' }))
  expect(getClient(state)).toEqual({ ...client, tfa: 'ENABLED' })
})

test('figures that a later answer leaves out keep their values', () => {
  const periods = { max: { return_money: '12.50' } } as never
  const state = stateAfter(
    setClientStats({ stats: { current_balance: '100.00', periods } }),
    setClientStats({ stats: { current_balance: '90.00' } }),
  )
  expect(getClientStats(state)).toEqual({ current_balance: '90.00', periods })
})

test('the errors of a refused sign-up go once they have been shown', () => {
  const refused = apiFailed({ error: 'Something went wrong', errorDetails: { email: ['In use'] } })
  expect(getSignUpErrors(stateAfter(refused)).email).toEqual(['In use'])
  const { apiStatus } = stateAfter(refused, resetApiErrors()).client
  expect(apiStatus).toEqual({ error: 'Something went wrong', errorDetails: {}, fetching: false })
})
