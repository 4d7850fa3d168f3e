import * as Amplitude from '@amplitude/analytics-react-native'
import * as Firebase from '@react-native-firebase/analytics'
import { getApps } from '@react-native-firebase/app'
import { CioRegion, CustomerIO } from 'customerio-reactnative'
import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency'
import AppsFlyer from 'react-native-appsflyer'
import { AppEventsLogger, Settings } from 'react-native-fbsdk-next'
import type { BuildSettings } from '@/services'
import { build } from './build'

type Data = Record<string, unknown>

export interface AttributionLink {
  data?: { deep_link_value?: string }
}

interface Analytics {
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
    setConsent: (consent: Record<string, boolean>) => Promise<void>
    setSessionTimeout: (milliseconds: number) => Promise<void>
  }
  appsFlyer: {
    onDeepLink: (listener: (link: AttributionLink) => void) => Promise<void>
    start: (options: { appId: string; isDebug: boolean }) => Promise<void>
    setUserId: (id: string) => Promise<void>
    logEvent: (name: string, values: Data) => Promise<void>
  }
  facebook: {
    /** Asks whether the app may track its user; answers the status. */
    askTracking: () => Promise<string>
    start: () => Promise<void>
    allowTracking: () => Promise<void>
    setUserId: (id: string) => Promise<void>
    logEvent: (name: string) => Promise<void>
  }
  customerIO: {
    start: (options: { siteId: string }) => Promise<void>
    identify: (id: string, traits?: Data) => Promise<void>
    screen: (name: string) => Promise<void>
    registerDeviceToken: (token: string) => Promise<void>
  }
}

/** A service without its key is off: its package isn't even loaded. */
const withKey = async (name: keyof BuildSettings['keys'], run: (key: string) => unknown) => {
  const key = build.keys[name]
  if (key) await run(key)
}

/** Firebase has a file in place of a key; without it the phone knows no Firebase app. */
const withFirebase = async (run: (analytics: Firebase.Analytics) => unknown) => {
  if (getApps().length) await run(Firebase.getAnalytics())
}

export const sdks: Sdks = {
  amplitude: {
    start: (options) => withKey('amplitudeKey', (key) => Amplitude.init(key, undefined, options).promise),
    setUserId: (id) => withKey('amplitudeKey', () => Amplitude.setUserId(id)),
    setUserProperty: (name, value) =>
      withKey('amplitudeKey', () => {
        Amplitude.identify(new Amplitude.Identify().set(name, value))
      }),
    // Not awaited: it settles only when the batch has been sent.
    logEvent: (name, parameters) =>
      withKey('amplitudeKey', () => {
        Amplitude.track(name, parameters)
      }),
  },
  firebase: {
    setConsent: (consent) => withFirebase((analytics) => Firebase.setConsent(analytics, consent)),
    setSessionTimeout: (milliseconds) =>
      withFirebase((analytics) => Firebase.setSessionTimeoutDuration(analytics, milliseconds)),
    setUserId: (id) => withFirebase((analytics) => Firebase.setUserId(analytics, id)),
    setUserProperty: (name, value) =>
      withFirebase((analytics) => Firebase.setUserProperty(analytics, name, value)),
    logEvent: (name, parameters) =>
      withFirebase((analytics) => Firebase.logEvent(analytics, name, parameters)),
  },
  appsFlyer: {
    onDeepLink: (listener) => withKey('appsFlyerKey', () => void AppsFlyer.onDeepLink(listener)),
    start: ({ appId, isDebug }) =>
      withKey('appsFlyerKey', (devKey) =>
        AppsFlyer.initSdk({
          devKey,
          appId,
          isDebug,
          onInstallConversionDataListener: true,
          onDeepLinkListener: true,
        }),
      ),
    setUserId: (id) => withKey('appsFlyerKey', () => AppsFlyer.setCustomerUserId(id)),
    logEvent: (name, values) => withKey('appsFlyerKey', () => AppsFlyer.logEvent(name, values)),
  },
  facebook: {
    askTracking: async () =>
      build.keys.facebookAppId ? (await requestTrackingPermissionsAsync()).status : 'undetermined',
    start: () => withKey('facebookAppId', () => Settings.initializeSDK()),
    allowTracking: () => withKey('facebookAppId', () => Settings.setAdvertiserTrackingEnabled(true)),
    setUserId: (id) => withKey('facebookAppId', () => AppEventsLogger.setUserID(id)),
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
    screen: (name) => withKey('cdpApiKey', () => CustomerIO.screen(name)),
    registerDeviceToken: (token) => withKey('cdpApiKey', () => CustomerIO.registerDeviceToken(token)),
  },
}
