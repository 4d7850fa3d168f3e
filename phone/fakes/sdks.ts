import { noteFault } from '../harness/faults'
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

/** An envelope is a line for itself, then two for each item: what it is, and the item. */
const readEvents = (envelope: string) => {
  const lines = Buffer.from(envelope, 'base64').toString().split('\n')
  return lines.flatMap((line, at) => (/^{"type":"event"/.test(line) ? JSON.parse(lines[at + 1]!) : []))
}

/** What arrives before the native side has started is lost, and a second start drops what the first one held. */
const fakeCrashReports = () => {
  let isStarted = false
  const know = async () => null
  const take = () => {}
  fakeNativeModule('RNSentry', {
    initNativeSdk: async ({ dsn }: { dsn: string }) => {
      if (isStarted) noteFault('The native side of the crash reports was started twice')
      isStarted = true
      phone.startedSdks.sentry = dsn
      return true
    },
    captureEnvelope: async (envelope: string) => {
      if (isStarted) phone.crashReports.push(...readEvents(envelope))
      return isStarted
    },
    fetchModules: know,
    fetchNativeAppStart: know,
    fetchNativeDeviceContexts: know,
    fetchNativeFrames: know,
    fetchNativeRelease: know,
    fetchNativeSdkInfo: know,
    getNewScreenTimeToDisplay: know,
    enableNativeFramesTracking: take,
    addBreadcrumb: take,
    clearBreadcrumbs: take,
    setContext: take,
    setExtra: take,
    setTag: take,
    setUser: take,
  })
}

/** The outside services. Only a journey that sets `phone.keys` or `phone.hasFirebaseFile` loads them. */
export const fakeSdks = () => {
  fakeCrashReports()
  fakeNativeModule('RNAppsFlyer', {
    initSdkWithPromise: async ({ devKey }: { devKey: string }) => {
      phone.startedSdks.appsFlyer = devKey
      return 'Success'
    },
    setCustomerUserId: () => {},
    logEventWithPromise: async () => 'Success',
  })
  // Replaces the whole package, which would send events from JavaScript, to its own addresses.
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
  // Without Firebase's file the real packages stay, and fail if they are loaded.
  if (phone.hasFirebaseFile) fakeFirebase()
  else for (const name of ['app', 'analytics']) jest.dontMock(`@react-native-firebase/${name}`)
}
