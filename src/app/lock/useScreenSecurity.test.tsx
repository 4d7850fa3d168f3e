/*
 * Follows useScreenSecurity through sign-in, passcode setup and unlocking, with a real store whose
 * disk is replaced by an empty one. The tests change the scope or call the hook's handlers, then
 * read `isSetupPin` and `isLocked` from the store. The passcode itself lives in SecurityService,
 * outside the store, so it outlasts a test unless it is reset.
 */
import { act, renderHook } from '@testing-library/react-native'
import { secure } from '@/device'
import { SecurityService, StoreService } from '@/services'
import type { AppStore } from '@/store'
import { AppActions, AuthActions, createStore } from '@/store'
import { withStore } from '@/testing'
import { useScreenSecurity } from './useScreenSecurity'

const noDisk = { readAll: async () => ({}), write: async () => {} }

let store: AppStore
const setScope = (scope: string) => act(() => void store.dispatch(AuthActions.loginSuccess({ scope })))

test('who signs in creates a passcode; it is asked for, never replaced, when the scope comes back', async () => {
  store = (await createStore(noDisk)).store
  const { result } = renderHook(useScreenSecurity, { wrapper: withStore(store) })
  setScope('fully_authorised')
  expect(store.getState().app).toMatchObject({ isSetupPin: true, isLocked: false })
  await act(() => result.current.handlePinSetup('1357', Date.now()))
  expect(SecurityService.getPin()).toBe('1357')
  expect(store.getState().app).toMatchObject({ isSetupPin: false, isLocked: false })

  // A passcode exists by now, so the return to full scope locks the app instead of asking for a
  // new one.
  setScope('2fa_needed')
  setScope('fully_authorised')
  expect(store.getState().app).toMatchObject({ isSetupPin: false, isLocked: true })
  // The proof is 121 seconds old, just over two minutes, and no longer opens the lock. The same
  // call with the present time does.
  act(() => result.current.handlePinUnlock(Date.now() - 121_000))
  expect(store.getState().app.isLocked).toBe(true)
  act(() => result.current.handlePinUnlock(Date.now()))
  expect(store.getState().app.isLocked).toBe(false)
})

test('a passcode comes before a required second factor, and isn’t asked for again after it', async () => {
  store = (await createStore(noDisk)).store
  // The test before has left its passcode in SecurityService, and with one there no setup would be
  // asked for.
  await SecurityService.reset()
  const { result } = renderHook(useScreenSecurity, { wrapper: withStore(store) })
  setScope('2fa_enable_needed')
  expect(store.getState().app.isSetupPin).toBe(true)
  await act(() => result.current.handlePinSetup('1357', Date.now()))
  setScope('fully_authorised')
  expect(store.getState().app).toMatchObject({ isSetupPin: false, isLocked: false })
})

test('a passcode that the phone could not keep opens nothing: no later entry would match it', async () => {
  store = (await createStore(noDisk)).store
  await SecurityService.reset()
  const { result } = renderHook(useScreenSecurity, { wrapper: withStore(store) })
  setScope('fully_authorised')
  // Only the first write fails. The setup stays open after it, and the second try with the same
  // passcode goes through.
  jest.spyOn(secure, 'setItem').mockRejectedValueOnce(new Error('disk full'))
  await act(() => result.current.handlePinSetup('1357', Date.now()))
  expect(store.getState().app.isSetupPin).toBe(true)
  await act(() => result.current.handlePinSetup('1357', Date.now()))
  expect(store.getState().app).toMatchObject({ isSetupPin: false, isLocked: false })
})

test.each([
  ['without a passcode, the password is asked for', '', '2fa_enable_needed', { scope: '', isLocked: false }],
  ['with an older one, that is', '1357', 'fully_authorised', { scope: 'fully_authorised', isLocked: true }],
])('a new passcode is left half chosen: %s', async (_, older, scope, expected) => {
  store = (await createStore(noDisk)).store
  await SecurityService.reset()
  if (older) await SecurityService.setPin(older)
  StoreService.setStore(store)
  store.dispatch(AuthActions.loginSuccess({ scope }))
  const { result } = renderHook(useScreenSecurity, { wrapper: withStore(store) })
  // With an older passcode, giving the password in its place is what leads to choosing a new one.
  // Without one, the setup is simply switched on.
  if (older) act(() => result.current.handlePassword(Date.now()))
  else store.dispatch(AppActions.setPinSetup(true))
  expect(store.getState().app.isSetupPin).toBe(true)

  // The activity is noted just before the app goes away, so the time spent in the background alone
  // decides what happens on return.
  act(() => {
    store.dispatch(AppActions.trackLastActivityTime())
    store.dispatch(AppActions.setBackground(true))
  })
  // The clock jumps 121 seconds ahead, past the two minutes, and then runs on with real time.
  jest.useFakeTimers({ now: Date.now() + 121_000, advanceTimers: true })
  act(() => void store.dispatch(AppActions.setBackground(false)))
  const { auth, app } = store.getState()
  // Either way the half-finished setup is dropped. Without an older passcode nothing could open a
  // lock, so the scope is emptied and the client signs in again; with “1357” the scope stays and
  // the app locks.
  expect({ scope: auth.scope, isLocked: app.isLocked }).toEqual(expected)
  expect(app.isSetupPin).toBe(false)
  jest.useRealTimers()
})

test('a password whose answer comes hours later opens nothing', async () => {
  store = (await createStore(noDisk)).store
  const { result } = renderHook(useScreenSecurity, { wrapper: withStore(store) })
  setScope('fully_authorised')
  act(() => void store.dispatch(AppActions.lock()))
  // What counts is when the password was entered, not when its answer arrived.
  act(() => result.current.handlePassword(Date.now() - 121_000))
  expect(store.getState().app.isLocked).toBe(true)
})
