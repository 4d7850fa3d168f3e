import { fakeNativeModule } from './native'
import { phone } from './phone'

const fakeFirebase = () => {
  const app = { name: '[DEFAULT]' }
  const accept = async () => {}
  jest.doMock('@react-native-firebase/app', () => ({ getApps: () => [app] }))
  jest.doMock('@react-native-firebase/analytics', () => ({
    getAnalytics: () => ({ app }),
    setConsent: async (analytics: { app: typeof app }) => {
      phone.startedSdks.firebase = analytics.app.name
    },
    setSessionTimeoutDuration: accept,
    setUserId: accept,
    setUserProperty: accept,
    logEvent: accept,
  }))
}

/** The outside services. Only a journey that sets `phone.keys` or `phone.hasFirebaseFile` loads them. */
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
    reset: () => {},
    track: () => {},
  }))
  // Without the file the real packages stay, and fail if they are loaded.
  if (phone.hasFirebaseFile) fakeFirebase()
  else for (const name of ['app', 'analytics']) jest.dontMock(`@react-native-firebase/${name}`)
}
