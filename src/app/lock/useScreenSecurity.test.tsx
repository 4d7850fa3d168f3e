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

  setScope('2fa_enable_needed')
  setScope('fully_authorised')
  expect(store.getState().app).toMatchObject({ isSetupPin: false, isLocked: true })
  act(() => result.current.handlePinUnlock(Date.now() - 121_000))
  expect(store.getState().app.isLocked).toBe(true)
  act(() => result.current.handlePinUnlock(Date.now()))
  expect(store.getState().app.isLocked).toBe(false)
})

test('a passcode that the phone could not keep opens nothing: no later entry would match it', async () => {
  store = (await createStore(noDisk)).store
  await SecurityService.reset()
  const { result } = renderHook(useScreenSecurity, { wrapper: withStore(store) })
  setScope('fully_authorised')
  jest.spyOn(secure, 'setItem').mockRejectedValueOnce(new Error('disk full'))
  await act(() => result.current.handlePinSetup('1357', Date.now()))
  expect(store.getState().app.isSetupPin).toBe(true)
  await act(() => result.current.handlePinSetup('1357', Date.now()))
  expect(store.getState().app).toMatchObject({ isSetupPin: false, isLocked: false })
})

test.each([
  [29, false],
  [31, true],
])(
  '%i minutes after a required second factor was to be set up, the password is asked for: %s',
  async (minutes, isAsked) => {
    store = (await createStore(noDisk)).store
    await SecurityService.reset()
    StoreService.setStore(store)
    store.dispatch(AuthActions.loginSuccess({ scope: '2fa_enable_needed' }))
    store.dispatch(AppActions.trackLastActivityTime())
    jest.useFakeTimers({ now: Date.now() + minutes * 60_000, advanceTimers: true })
    renderHook(useScreenSecurity, { wrapper: withStore(store) })
    expect(store.getState().auth.scope === '').toBe(isAsked)
    jest.useRealTimers()
  },
)
