import { ClientApi } from '@/api'
import { deviceInfo, log, push } from '@/device'
import { AppSyncService } from '@/services'
import { PushNotificationService } from './PushNotificationService'
import { getLoginRequest, getNotificationData, getPresentation } from './pushData'

const request = { token: 'request-1', action: 'LOGIN' }

/** The phone's answers. */
const onPhone = (status: string, canAskAgain: boolean, answer = status) => {
  jest.spyOn(push, 'getPermission').mockResolvedValue({ status, canAskAgain })
  return jest.spyOn(push, 'requestPermission').mockClear().mockResolvedValue(answer)
}

beforeEach(() => jest.useFakeTimers())
afterEach(() => {
  jest.useRealTimers()
  jest.restoreAllMocks()
})

test.each([
  ['undetermined', true, 'granted', 1, true],
  ['denied', false, 'denied', 1, false],
  ['granted', true, 'granted', 0, false],
])('with the status "%s"', async (status, canAskAgain, answer, questions, isNeeded) => {
  const ask = onPhone(status, canAskAgain, answer)
  expect(await PushNotificationService.needPermissionsRequestAsync()).toBe(isNeeded)
  const result = PushNotificationService.askPermissionsAsync()
  expect(AppSyncService.isSystemAlertRequest()).toBe(true)
  expect(await result).toBe(answer)
  expect(ask).toHaveBeenCalledTimes(questions)
  jest.advanceTimersByTime(1000)
  expect(AppSyncService.isSystemAlertRequest()).toBe(false)
})

test('a question that fails leaves the app able to lock again', async () => {
  onPhone('undetermined', true).mockRejectedValue(new Error('No service'))
  expect(await PushNotificationService.askPermissionsAsync()).toBe('undetermined')
  jest.advanceTimersByTime(1000)
  expect(AppSyncService.isSystemAlertRequest()).toBe(false)
})

test('an emulator asks nothing and registers nothing', async () => {
  const ask = onPhone('undetermined', true)
  const register = jest.spyOn(ClientApi, 'registerPushToken')
  jest.replaceProperty(deviceInfo, 'isDevice', false)
  expect(await PushNotificationService.askPermissionsAsync()).toBe('granted')
  expect(await PushNotificationService.needPermissionsRequestAsync()).toBe(false)
  await PushNotificationService.registerDeviceAsync()
  expect(ask).not.toHaveBeenCalled()
  expect(register).not.toHaveBeenCalled()
})

test.each([
  ['a token', async () => 'device-token', ['device-token', 'gcm', 'granted']],
  ['no token', async () => undefined, undefined],
  ['a failure', async () => Promise.reject(new Error('No service')), undefined],
])('the platform is told where to send pushes: %s', async (_, getDeviceToken, told) => {
  onPhone('granted', true)
  jest.spyOn(push, 'getDeviceToken').mockImplementation(getDeviceToken)
  const register = jest.spyOn(ClientApi, 'registerPushToken').mockResolvedValue({} as never)
  await PushNotificationService.registerDeviceAsync()
  expect(register.mock.lastCall).toEqual(told)
})

test.each([
  ['a record', { '2fa': request }, request, 0],
  ['a text', { '2fa': JSON.stringify(request) }, request, 0],
  ['a damaged text', { '2fa': '{"token":' }, undefined, 1],
  ['nothing', { url: 'brimvale://more' }, undefined, 0],
])('a push asks about a login with %s', (_, data, expected, reports) => {
  log.entries.length = 0
  expect(getLoginRequest(getNotificationData({ remoteMessage: { data } }))).toEqual(expected)
  expect(log.entries.filter(({ name }) => name === 'exception')).toHaveLength(reports)
})

test.each([
  ['a login elsewhere', { '2fa': request }, true, false, [false, true, false]],
  ['a login elsewhere, under a web page', { '2fa': request }, true, true, [true, true, false]],
  ['the same while signed out', { '2fa': request }, false, true, [false, true, false]],
  ['what the app shows itself', { handle: 1 }, true, true, [false, true, false]],
  ['news for the client', { url: 'brimvale://more' }, true, false, [true, true, true]],
  ['news while signed out', undefined, false, false, [false, false, true]],
])('how a push shows in the open app: %s', (_, data, isSignedIn, isCovered, expected) => {
  const [showAlert, playSound, setBadge] = expected
  expect(getPresentation(data, isSignedIn, isCovered)).toEqual({ showAlert, playSound, setBadge })
})
