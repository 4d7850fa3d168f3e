import { StoreService } from '@/services'
import { createStore, get2FAConfirmationData } from '@/store'
import { handleDeepLink } from '../links/handleDeepLink'
import { processNotificationReceive, processNotificationResponse } from './processNotification'

jest.mock('../links/handleDeepLink', () => ({ handleDeepLink: jest.fn() }))

test('a tap that the phone tells of twice is followed once', async () => {
  const { store } = await createStore()
  StoreService.setStore(store)
  const getRequest = () => get2FAConfirmationData(store.getState())

  const push = { id: '1', data: { '2fa': '{"token":"one"}', url: 'brimvale://dashboard/' } }
  expect(processNotificationResponse(push)).toBe(true)
  expect(getRequest()).toEqual({ token: 'one' })
  processNotificationReceive({ data: { '2fa': { token: 'newer' } } })
  expect(processNotificationResponse(push)).toBe(true)
  expect(getRequest()).toEqual({ token: 'newer' })
  expect(jest.mocked(handleDeepLink).mock.calls).toEqual([['brimvale://dashboard/']])

  expect(processNotificationResponse({ id: '2', data: { url: '' } })).toBe(false)
  processNotificationReceive({ data: { '2fa': '{"token' } })
  expect(getRequest()).toEqual({ token: 'newer' })
})
