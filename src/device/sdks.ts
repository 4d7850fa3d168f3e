import type { Analytics as FirebaseAnalytics } from '@react-native-firebase/analytics'
import { getApps } from '@react-native-firebase/app'
import { CioRegion, CustomerIO } from 'customerio-reactnative'
import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency'
import { AppState, Platform } from 'react-native'
import { AppEventsLogger, Settings } from 'react-native-fbsdk-next'
import type { BuildSettings } from '@/services'
import { build } from './build'
import { splash } from './splash'

type Data = Record<string, unknown>

export interface AttributionLink {
  data?: { deep_link_value?: string }
}

/** Each service keeps its user on the disk until it is told to forget them. */
interface Identity {
  forgetUser: () => Promise<void>
}

interface Analytics extends Identity {
  setUserId: (id: string) => Promise<void>
  setUserProperty: (name: string, value: string) => Promise<void>
  logEvent: (name: string, parameters?: Data) => Promise<void>
}

/** The outside services' own packages. What fails inside one rejects. */
export interface Sdks {
  amplitude: Analytics & {
    start: (options: { appVersion: string; minIdLength: number }) => Promise<void>
  }
  firebase: Analytics & {
    removeUserProperty: (name: string) => Promise<void>
    setConsent: (consent: Record<string, boolean>) => Promise<void>
    setSessionTimeout: (milliseconds: number) => Promise<void>
  }
  appsFlyer: Identity & {
    onDeepLink: (listener: (link: AttributionLink) => void) => Promise<void>
    start: (options: { appId: string; isDebug: boolean }) => Promise<void>
    setUserId: (id: string) => Promise<void>
    logEvent: (name: string, values: Data) => Promise<void>
  }
  facebook: Identity & {
    /** Asks whether the app may track its user; answers the status. */
    askTracking: () => Promise<string>
    start: () => Promise<void>
    allowTracking: () => Promise<void>
    setUserId: (id: string) => Promise<void>
    logEvent: (name: string) => Promise<void>
  }
  customerIO: Identity & {
    start: (options: { siteId: string }) => Promise<void>
    identify: (id: string, traits?: Data) => Promise<void>
    screen: (name: string) => Promise<void>
    registerDeviceToken: (token: string) => Promise<void>
  }
}

/** An iPhone shows its question about tracking only above an active app. Else it answers at once, as if unasked. */
const onceActive = () =>
  new Promise<void>((resolve) => {
    if (Platform.OS !== 'ios' || AppState.currentState === 'active') return resolve()
    const changes = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return
      changes.remove()
      resolve()
    })
  })

/** A service without its key is off: its package isn't even loaded. */
const withKey = async (name: keyof BuildSettings['keys'], run: (key: string) => unknown) => {
  const key = build.keys[name]
  if (key) await run(key)
}

// Required at the first call: Metro would load a default import or `import *` when the app starts.
const amplitude = (): typeof import('@amplitude/analytics-react-native') =>
  require('@amplitude/analytics-react-native')
const firebase = (): typeof import('@react-native-firebase/analytics') =>
  require('@react-native-firebase/analytics')
const appsFlyer = (): typeof import('react-native-appsflyer').default =>
  require('react-native-appsflyer').default

/** For the heavy packages: their calls wait, in their order, until the first screen is drawn. */
const onceDrawn: typeof withKey = (name, run) => splash.hidden.then(() => withKey(name, run))

/** Firebase has a file in place of a key; without it the phone knows no Firebase app. */
const withFirebase = async (run: (analytics: FirebaseAnalytics) => unknown) => {
  await splash.hidden
  if (build.hasFirebase && getApps().length) await run(firebase().getAnalytics())
}

export const sdks: Sdks = {
  amplitude: {
    start: (options) => onceDrawn('amplitudeKey', (key) => amplitude().init(key, undefined, options).promise),
    setUserId: (id) => onceDrawn('amplitudeKey', () => amplitude().setUserId(id)),
    // `reset` also makes a new device id, by which the service no longer knows the client.
    forgetUser: () => onceDrawn('amplitudeKey', () => amplitude().reset()),
    setUserProperty: (name, value) =>
      onceDrawn('amplitudeKey', () => {
        const { identify, Identify } = amplitude()
        identify(new Identify().set(name, value))
      }),
    // Not awaited: it settles only when the batch has been sent.
    logEvent: (name, parameters) =>
      onceDrawn('amplitudeKey', () => {
        amplitude().track(name, parameters)
      }),
  },
  firebase: {
    setConsent: (consent) => withFirebase((analytics) => firebase().setConsent(analytics, consent)),
    setSessionTimeout: (milliseconds) =>
      withFirebase((analytics) => firebase().setSessionTimeoutDuration(analytics, milliseconds)),
    setUserId: (id) => withFirebase((analytics) => firebase().setUserId(analytics, id)),
    forgetUser: () => withFirebase((analytics) => firebase().setUserId(analytics, null)),
    setUserProperty: (name, value) =>
      withFirebase((analytics) => firebase().setUserProperty(analytics, name, value)),
    removeUserProperty: (name) =>
      withFirebase((analytics) => firebase().setUserProperty(analytics, name, null)),
    logEvent: (name, parameters) =>
      withFirebase((analytics) => firebase().logEvent(analytics, name, parameters)),
  },
  appsFlyer: {
    onDeepLink: (listener) => onceDrawn('appsFlyerKey', () => void appsFlyer().onDeepLink(listener)),
    start: ({ appId, isDebug }) =>
      onceDrawn('appsFlyerKey', (devKey) =>
        appsFlyer().initSdk({
          devKey,
          appId,
          isDebug,
          onInstallConversionDataListener: true,
          onDeepLinkListener: true,
        }),
      ),
    setUserId: (id) => onceDrawn('appsFlyerKey', () => appsFlyer().setCustomerUserId(id)),
    forgetUser: () => onceDrawn('appsFlyerKey', () => appsFlyer().setCustomerUserId('')),
    logEvent: (name, values) => onceDrawn('appsFlyerKey', () => appsFlyer().logEvent(name, values)),
  },
  facebook: {
    askTracking: async () => {
      if (!build.keys.facebookAppId) return 'undetermined'
      await onceActive()
      return (await requestTrackingPermissionsAsync()).status
    },
    // Its package asks Google's services and the Facebook app who the client is, and the app waits for their answers.
    start: () => onceDrawn('facebookAppId', () => Settings.initializeSDK()),
    allowTracking: () => withKey('facebookAppId', () => Settings.setAdvertiserTrackingEnabled(true)),
    setUserId: (id) => withKey('facebookAppId', () => AppEventsLogger.setUserID(id)),
    forgetUser: () => withKey('facebookAppId', () => AppEventsLogger.setUserID(null)),
    logEvent: (name) => withKey('facebookAppId', () => AppEventsLogger.logEvent(name)),
  },
  customerIO: {
    start: ({ siteId }) =>
      withKey('cdpApiKey', (cdpApiKey) =>
        CustomerIO.initialize({
          cdpApiKey,
          migrationSiteId: siteId,
          region: CioRegion.EU,
          trackApplicationLifecycleEvents: true,
          inApp: { siteId },
        }),
      ),
    identify: (userId, traits) => withKey('cdpApiKey', () => CustomerIO.identify({ userId, traits })),
    forgetUser: () => withKey('cdpApiKey', () => CustomerIO.clearIdentify()),
    screen: (name) => withKey('cdpApiKey', () => CustomerIO.screen(name)),
    registerDeviceToken: (token) => withKey('cdpApiKey', () => CustomerIO.registerDeviceToken(token)),
  },
}
