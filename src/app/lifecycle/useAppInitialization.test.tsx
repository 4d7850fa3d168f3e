/*
 * Fills the store and the secure store by hand, runs `initialize` on them, and checks what is
 * kept, signed out or unlocked. A table row gives the stored scope, token and passcode, and the
 * reason for a sign-out if one is due; the expected sign-in and lock are worked out from these.
 * State and secrets must be in place before the hook runs, since `initialize` reads both without
 * waiting. The last test looks for remains of an earlier client.
 */
import { renderHook } from '@testing-library/react-native'
import { log } from '@/device'
import { SecurityService } from '@/services'
import { AppActions, AuthActions, ClientActions, isAuthorized, NavigationActions } from '@/store'
import { aClient, setUpApp, withStore } from '@/testing'
import { useAppInitialization } from './useAppInitialization'

const app = setUpApp()

const flow = { flowName: 'money-manual-payment' } as const

test.each<
  [string, { scope: string; token?: string; pin?: string; isSetupPin?: boolean }, string | undefined]
>([
  ['signed in with a passcode', { scope: 'fully_authorised', token: 'a', pin: '1357' }, undefined],
  ['a passcode is still due', { scope: 'fully_authorised', token: 'a', isSetupPin: true }, undefined],
  ['before the second factor', { scope: '2fa_needed', token: 'a' }, undefined],
  ['until a set-up is done', { scope: '2fa_enable_needed', token: 'a', pin: '1357' }, undefined],
  ['no token', { scope: 'fully_authorised', pin: '1357' }, 'Authorized state without SecureStore'],
  ['no passcode', { scope: 'fully_authorised', token: 'a' }, 'Authorized state with empty pin'],
  ['signed out, but a token is left', { scope: '', token: 'a', pin: '1357' }, undefined],
])('a start with what was stored: %s', async (_name, { scope, token, pin, isSetupPin = false }, reason) => {
  const { store } = app
  await SecurityService.reset()
  if (token) await SecurityService.setAccessToken(token)
  if (pin) await SecurityService.setPin(pin)
  store.dispatch(AuthActions.loginSuccess({ scope }))
  store.dispatch(AppActions.setPinSetup(isSetupPin))
  store.dispatch(AppActions.lock())
  store.dispatch(NavigationActions.setFlow(flow))
  // Emptied in place, so that the events checked below come from the start and not from the
  // preparation above.
  log.entries.length = 0

  const { result } = renderHook(() => useAppInitialization(), { wrapper: withStore(store) })
  const isConsistent = result.current.initialize()
  // A journey that a link starts from here on must stay.
  expect(store.getState().navigation.flow.name).toBe('')
  // Set right after `initialize` returns and before the wait: a reset that came only after an
  // await would wipe this journey, and the last check would fail.
  store.dispatch(NavigationActions.setFlow(flow))

  await new Promise((resolve) => setTimeout(resolve, 20))
  expect(isConsistent).toBe(!reason)
  const events = log.entries.filter(({ kind }) => kind === 'amplitude')
  expect(events.find(({ name }) => name === 'logout')?.data).toEqual(reason && { bv_message: reason })
  const isSignedIn = Boolean(scope) && !reason
  expect(isAuthorized(store.getState())).toBe(isSignedIn)
  expect(SecurityService.hasAccessToken()).toBe(isSignedIn)
  // `2fa_needed` without a passcode has nothing to enter, so the lock ends. `2fa_enable_needed`
  // with 1357 stays locked, and so does `fully_authorised` while its passcode is still being set
  // up.
  const isLocked = isSignedIn && (scope === 'fully_authorised' || pin !== undefined)
  expect(store.getState().app.isLocked).toBe(isLocked)
  expect(store.getState().navigation.flow.name).toBe(flow.flowName)
})

test('who signs in after a sign-in was lost finds nothing of the client before', async () => {
  const { store } = app
  await SecurityService.reset()
  store.dispatch(AuthActions.loginSuccess({ scope: '' }))
  // Neither token nor passcode is left here, so the stored client's id alone must make
  // `forgetLastClient` delete the record.
  store.dispatch(ClientActions.setClient({ client: aClient({ email: 'anna@example.com' }) }))
  const { result } = renderHook(() => useAppInitialization(), { wrapper: withStore(store) })
  expect(result.current.initialize()).toBe(true)
  expect(JSON.stringify(store.getState())).not.toContain('anna')
})
