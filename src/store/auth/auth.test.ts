import { Auth2FAApi } from '@/api'
import { log } from '@/device'
import { createStore } from '../createStore'
import { isKnown } from '../needs'
import { stateAfter } from '../stateAfter'
import { fetch2FARequestsIO, fetchAuthFactorsIO } from './loaders'
import { is2FASetupNeeded, isAuthorized, isFullyAuthorized } from './selectors'
import { AuthActions, reducer } from './slice'

const answer = (data: unknown, ok = true) => ({
  ok,
  status: ok ? 200 : 400,
  data: data as never,
  headers: {},
  config: { url: '/oauth/2fa/', headers: {} },
})

afterEach(() => {
  jest.useRealTimers()
  jest.restoreAllMocks()
  log.entries.length = 0
})

test.each([
  ['', false, false, false],
  ['2fa_needed', true, false, false],
  ['2fa_enable_needed', true, false, true],
  ['fully_authorised read', true, true, false],
])('the scope "%s" says how far the client is signed in', (scope, isIn, isFully, isSetupNeeded) => {
  const state = stateAfter(AuthActions.loginSuccess({ scope }))
  expect([isAuthorized(state), isFullyAuthorized(state), is2FASetupNeeded(state)]).toEqual([
    isIn,
    isFully,
    isSetupNeeded,
  ])
})

test('an answered login request is remembered for half an hour after its last answer', () => {
  jest.useFakeTimers({ now: 0 })
  let state = reducer(undefined, AuthActions.handle2FAToken({ token: 'first' }))
  jest.setSystemTime(1)
  state = reducer(state, AuthActions.handle2FAToken({ token: 'second' }))
  jest.setSystemTime(1_800_000)
  state = reducer(state, AuthActions.expire2FATokens())
  expect(state.confirmationTokens).toEqual({ second: 1 })
})

test('the second factors and the waiting login request come from the platform', async () => {
  jest.spyOn(Auth2FAApi, 'getAuthFactors').mockResolvedValue(answer({ second_auth_factors: ['PUSH', 'SMS'] }))
  jest.spyOn(Auth2FAApi, 'getRequests').mockResolvedValue(answer({ token: 'request' }))
  const { store } = await createStore({ readAll: async () => ({}), write: async () => {} })
  jest.useFakeTimers({ now: 0 })
  store.dispatch(AuthActions.handle2FAToken({ token: 'old' }))
  jest.setSystemTime(1_800_001)
  expect(await store.dispatch(fetchAuthFactorsIO())).toEqual({ result: ['PUSH', 'SMS'] })
  expect(await store.dispatch(fetch2FARequestsIO())).toEqual({ result: { token: 'request' } })
  expect(store.getState().auth).toMatchObject({
    auth_factors: ['PUSH', 'SMS'],
    confirmationTokens: {},
    confirmation2FAData: { token: 'request' },
  })
})

test.each([{}, { second_auth_factors: null }])('an answer of %j names no second factor', async (body) => {
  jest.spyOn(Auth2FAApi, 'getAuthFactors').mockResolvedValue(answer(body))
  const { store } = await createStore({ readAll: async () => ({}), write: async () => {} })
  expect(await store.dispatch(fetchAuthFactorsIO())).toEqual({ result: [] })
  expect(isKnown(store.getState(), ['authFactors'])).toBe(true)
})
