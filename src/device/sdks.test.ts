/*
 * Checks when `askTracking` puts its question: at once on Android and in an active iPhone app,
 * else only after the app state turns 'active'. The packages that `sdks.ts` imports are mocked,
 * and the test itself plays the app state's listener.
 */
import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency'
import { AppState, Platform } from 'react-native'
import { build } from './build'

jest.mock('expo-tracking-transparency', () => ({
  requestTrackingPermissionsAsync: jest.fn(async () => ({ status: 'granted' })),
}))
jest.mock('react-native-fbsdk-next', () => ({}))
jest.mock('customerio-reactnative', () => ({}))
jest.mock('@react-native-firebase/app', () => ({}))
const { sdks }: typeof import('./sdks') = require('./sdks.ts')

test('only an iPhone waits until the app is active before it asks about tracking', async () => {
  // Without this key `askTracking` answers 'undetermined' and never asks.
  jest.spyOn(build, 'keys', 'get').mockReturnValue({ facebookAppId: '1' })
  const remove = jest.fn()
  const listen = jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove })
  AppState.currentState = 'inactive'

  jest.replaceProperty(Platform, 'OS', 'android')
  expect(await sdks.facebook.askTracking()).toBe('granted')
  expect(listen).not.toHaveBeenCalled()

  jest.replaceProperty(Platform, 'OS', 'ios')
  // Forgets the request made for Android, so that the check below sees only the iPhone's.
  jest.mocked(requestTrackingPermissionsAsync).mockClear()
  const answer = sdks.facebook.askTracking()
  // `askTracking` runs as far as adding its listener before it returns, so that is here already.
  const [, tell] = listen.mock.calls[0]!
  tell('background')
  // Gives waiting promises their turn, so that a request made too early would show.
  await new Promise(setImmediate)
  expect(requestTrackingPermissionsAsync).not.toHaveBeenCalled()
  tell('active')
  expect(await answer).toBe('granted')
  expect(remove).toHaveBeenCalledTimes(1)

  AppState.currentState = 'active'
  expect(await sdks.facebook.askTracking()).toBe('granted')
  expect(listen).toHaveBeenCalledTimes(1)
})
