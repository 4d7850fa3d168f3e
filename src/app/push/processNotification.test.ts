/*
 * Feeds received and tapped pushes to the two handlers, and checks which login request the store
 * ends up with and which links are followed. The link handler is mocked, so its recorded calls
 * stand for the links.
 */
import { waitFor } from '@testing-library/react-native'
import { Platform } from 'react-native'
import { StoreService } from '@/services'
import { AuthActions, createStore, get2FAConfirmationData } from '@/store'
import { setUpApp } from '@/testing'
import { handleDeepLink } from '../links/handleDeepLink'
import { processNotificationReceive, processNotificationResponse } from './processNotification'

jest.mock('../links/handleDeepLink', () => ({ handleDeepLink: jest.fn() }))

const app = setUpApp()

test('on Android a tapped push puts no words of its own before the client: a web page can open the app with one', async () => {
  const system = jest.replaceProperty(Platform, 'OS', 'android')
  const login_request = {
    token: 'real',
    action: 'LOGIN',
    device_type: 'browser',
    ip: '192.0.2.17',
    location: 'Leeds',
  }
  await app.setClient('anna@example.com', { login_request })
  await app.logIn()
  const getRequest = () => get2FAConfirmationData(app.store.getState())
  // The token is the same and only the location differs, which tells the pushed request from the
  // client's own.
  const forged = { ...login_request, location: 'Your own phone' }
  processNotificationResponse({ id: '0', data: { '2fa': JSON.stringify(forged) } })
  // Right after the tap nothing is kept. The request that turns up later is the client's own, with
  // 'Leeds'.
  expect(getRequest()).toEqual({})
  await waitFor(() => expect(getRequest()).toEqual(login_request))
  system.restore()
})

test('a tap that the phone tells of twice is followed once', async () => {
  const { store } = await createStore()
  StoreService.setStore(store)
  store.dispatch(AuthActions.loginSuccess({ scope: 'fully_authorised' }))
  const getRequest = () => get2FAConfirmationData(store.getState())

  const push = { id: '1', data: { '2fa': '{"token":"one"}', url: 'brimvale://dashboard/' } }
  expect(processNotificationResponse(push)).toBe(true)
  expect(getRequest()).toEqual({ token: 'one' })
  // A newer request comes between the two taps: following the repeat would bring 'one' back. This
  // one is an object, while the tapped one was a JSON string; both forms are read.
  processNotificationReceive({ data: { '2fa': { token: 'newer' } } })
  expect(processNotificationResponse(push)).toBe(false)
  expect(getRequest()).toEqual({ token: 'newer' })
  expect(jest.mocked(handleDeepLink).mock.calls).toEqual([['brimvale://dashboard/']])

  // The id is new, but with an empty url and no request there is nothing to follow.
  expect(processNotificationResponse({ id: '2', data: { url: '' } })).toBe(false)
  // Broken JSON neither throws nor replaces the request already kept.
  processNotificationReceive({ data: { '2fa': '{"token' } })
  expect(getRequest()).toEqual({ token: 'newer' })
})

test.each(['', '2fa_needed', '2fa_enable_needed'])(
  'with the scope "%s" no request is kept',
  async (scope) => {
    const { store } = await createStore({ readAll: async () => ({}), write: async () => {} })
    StoreService.setStore(store)
    store.dispatch(AuthActions.loginSuccess({ scope }))
    processNotificationReceive({ data: { '2fa': { token: 'arrived' } } })
    // Both ways in are tried before the one check, so a request kept by either would fail it.
    processNotificationResponse({ data: { '2fa': { token: 'tapped' } } })
    expect(get2FAConfirmationData(store.getState())).toEqual({})
  },
)
