import { StoreService } from '@/services'
import { AuthActions, createStore, get2FAConfirmationData } from '@/store'
import { handleDeepLink } from '../links/handleDeepLink'
import { processNotificationReceive, processNotificationResponse } from './processNotification'

jest.mock('../links/handleDeepLink', () => ({ handleDeepLink: jest.fn() }))

test('a tap that the phone tells of twice is followed once', async () => {
  const { store } = await createStore()
  StoreService.setStore(store)
  store.dispatch(AuthActions.loginSuccess({ scope: 'fully_authorised' }))
  const getRequest = () => get2FAConfirmationData(store.getState())

  const push = { id: '1', data: { '2fa': '{"token":"one"}', url: 'brimvale://dashboard/' } }
  expect(processNotificationResponse(push)).toBe(true)
  expect(getRequest()).toEqual({ token: 'one' })
  processNotificationReceive({ data: { '2fa': { token: 'newer' } } })
  expect(processNotificationResponse(push)).toBe(false)
  expect(getRequest()).toEqual({ token: 'newer' })
  expect(jest.mocked(handleDeepLink).mock.calls).toEqual([['brimvale://dashboard/']])

  expect(processNotificationResponse({ id: '2', data: { url: '' } })).toBe(false)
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
    processNotificationResponse({ data: { '2fa': { token: 'tapped' } } })
    expect(get2FAConfirmationData(store.getState())).toEqual({})
  },
)
