import { noteFault } from '../harness/faults'
import { duringQuestion, fakeExpoModule, fakeNativeModule, later } from './native'
import { phone } from './phone'

const fakeFirebase = () => {
  const app = { name: '[DEFAULT]' }
  const accept = async () => {}
  // Of lists both phones know only `items`: of one in its place an iPhone drops the event, Android its ETFs.
  const logEvent = async (_: object, name: string, { items, ...others }: Record<string, unknown> = {}) => {
    if (Object.values(others).some(Array.isArray)) noteFault(`Firebase was given a list with "${name}"`)
    phone.events.push({ service: 'firebase', name, items })
  }
  jest.doMock('@react-native-firebase/app', () => ({ getApps: () => [app] }))
  jest.doMock('@react-native-firebase/analytics', () => ({
    getAnalytics: () => ({ app }),
    setConsent: async (analytics: { app: typeof app }) => {
      phone.startedSdks.firebase = analytics.app.name
    },
    setSessionTimeoutDuration: accept,
    setUserId: accept,
    setUserProperty: accept,
    logEvent,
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

/** What comes before the start is refused. */
const fakeAppsFlyer = () => {
  let isStarted = false
  fakeNativeModule('RNAppsFlyer', {
    initSdkWithPromise: async ({ devKey }: { devKey: string }) => {
      isStarted = true
      phone.startedSdks.appsFlyer = devKey
      return 'Success'
    },
    setCustomerUserId: () => {},
    logEventWithPromise: async (name: string) => {
      if (!isStarted) throw new Error('No dev key')
      phone.events.push({ service: 'appsFlyer', name })
      return 'Success'
    },
  })
}

/** On an iPhone it may hear nothing before the client has answered whether the app may track them. */
const fakeFacebook = () => {
  let isAnswered = phone.system === 'android'
  fakeExpoModule('ExpoTrackingTransparency', {
    requestPermissionsAsync: () =>
      duringQuestion(() =>
        later(() => {
          isAnswered = true
          return { status: 'denied' }
        }),
      ),
  })
  // An emulator leaves it off. Elsewhere the app also asks for the phone's push token, which Expo Go doesn't give.
  fakeExpoModule('ExpoDevice', { isDevice: Boolean(phone.keys.facebookAppId) })
  jest.doMock('expo-notifications/build/warnOfExpoGoPushUsage', () => ({ warnOfExpoGoPushUsage: () => {} }))
  const tell = (name: string) => void phone.events.push({ service: 'facebook', name })
  fakeNativeModule('FBSettings', {
    initializeSDK: () => {
      if (!isAnswered) noteFault('Facebook has started before the client was asked about tracking')
      phone.startedSdks.facebook = phone.keys.facebookAppId!
    },
  })
  fakeNativeModule('FBAppEventsLogger', {
    getConstants: () => ({}),
    setUserID: () => tell('setUserID'),
    logEvent: tell,
  })
  fakeNativeModule('FBAccessToken', {})
}

/** It starts in a later turn, and drops what comes before. */
const fakeCustomerIO = () => {
  let isStarted = false
  const take = () => {}
  fakeNativeModule('NativeCustomerIO', {
    initialize: ({ cdpApiKey }: { cdpApiKey: string }) =>
      later(() => {
        isStarted = true
        phone.startedSdks.customerIO = cdpApiKey
      }),
    identify: take,
    clearIdentify: take,
    registerDeviceToken: take,
    screen: (name: string) => {
      if (isStarted) phone.messagePages.push(name)
    },
  })
  for (const name of ['Logging', 'MessagingInApp', 'MessagingPush', 'LiveActivities'])
    fakeNativeModule(`NativeCustomerIO${name}`, { onCioLogEvent: take })
}

/** The outside services. Only a journey that sets `phone.keys` or `phone.hasFirebaseFile` loads them. */
export const fakeSdks = () => {
  fakeCrashReports()
  fakeAppsFlyer()
  fakeFacebook()
  fakeCustomerIO()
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
  // On an iPhone AppsFlyer's package doesn't load without it, though the app buys nothing.
  fakeNativeModule('PCAppsFlyer', {})
}
