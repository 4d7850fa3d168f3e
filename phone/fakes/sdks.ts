import { fakeNativeModule } from './native'
import { phone } from './phone'

/** The outside services. Only a journey that sets `phone.keys` loads them. */
export const fakeSdks = () => {
  fakeNativeModule('RNAppsFlyer', {
    initSdkWithPromise: async ({ devKey }: { devKey: string }) => {
      phone.startedSdks.appsFlyer = devKey
      return 'Success'
    },
    setCustomerUserId: () => {},
    logEventWithPromise: async () => 'Success',
  })
  // The whole package: it sends from JavaScript, to addresses of its own.
  jest.doMock('@amplitude/analytics-react-native', () => ({
    init: (key: string) => {
      phone.startedSdks.amplitude = key
      return { promise: Promise.resolve() }
    },
    Identify: jest.requireActual('@amplitude/analytics-react-native').Identify,
    identify: () => {},
    setUserId: () => {},
    track: () => {},
  }))
}
