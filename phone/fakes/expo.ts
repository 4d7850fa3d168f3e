import { platform } from '../harness/platform'
import {
  duringQuestion,
  fakeExpoModule,
  getPermission,
  later,
  onProcessEnd,
  requestPermission,
  setAppState,
} from './native'
import { phone } from './phone'
import { getTappedPush } from './window'

/** A test build whose platform is the journey's own. */
const readSettings = () => {
  Object.assign(process.env, { APP_ENV: 'test', PLATFORM_URL: platform.url })
  const config = require('../../app.config').default
  const googleServicesFile = phone.hasFirebaseFile ? './google-services' : undefined
  return {
    ...config,
    [phone.system]: { ...config[phone.system], googleServicesFile },
    extra: { ...config.extra, keys: phone.keys },
  }
}

const fingerprint = 1

/** Android shows a page in an app of its own, and tells nothing of its end. */
const androidBrowser = {
  openBrowserAsync: async (url: string) => {
    phone.opened.push(url)
    later(() => setAppState('background'))
    return { type: 'opened' }
  },
}

/** Answers when the page closes, or at once to whoever asks for another while it is still opening. */
const iPhoneBrowser = {
  openBrowserAsync: async (url: string) => {
    if (phone.page) return { type: 'locked' }
    phone.opened.push(url)
    onProcessEnd(() => {
      phone.page = null
    })
    return new Promise((resolve) => {
      phone.page = {
        close: (type) => {
          phone.page = null
          resolve({ type })
        },
      }
    })
  },
  dismissBrowser: async () => {
    if (!phone.page) throw new Error('No browser is currently open')
    phone.page.close('dismiss')
    return { type: 'dismiss' }
  },
}

interface Place {
  keychainService?: string
}

const toSecretName = (key: string, { keychainService = 'key_v1' }: Place) => `${keychainService}-${key}`

/** Each place has its own key. `getKeyEntry` of `SecureStoreModule.kt` fails when the key store doesn't give it. */
const takeKey = ({ keychainService }: Place) => {
  if (phone.refusesKey && !keychainService) throw new Error('UnrecoverableKeyException')
}

/** Only what is there takes the key. */
const readSecret = (key: string, place: Place) => {
  const secret = phone.secrets.get(toSecretName(key, place))
  if (secret === undefined) return null
  takeKey(place)
  return secret
}

/** There is one prompt at a time: until the end of the last one is told, the next is refused. */
const askForFinger = async ({ disableDeviceFallback = false }) => {
  if (phone.prompt) return { success: false, error: 'app_cancel' }
  if (phone.isLeftToAsk)
    return duringQuestion(
      () =>
        new Promise((resolve) => {
          phone.prompt = {
            end: (result) => {
              phone.prompt = null
              resolve(result)
            },
          }
        }),
    )
  return duringQuestion(() =>
    later(() =>
      phone.isBorrowed && disableDeviceFallback ? { success: false, error: 'lockout' } : { success: true },
    ),
  )
}

/** Expo's native modules that have to answer. For the others the preset has fakes that do nothing. */
export const fakeExpo = () => {
  fakeExpoModule('ExponentConstants', {
    executionEnvironment: 'bare',
    manifest: JSON.stringify(readSettings()),
  })
  fakeExpoModule('ExpoUpdates', {
    isEnabled: false,
    initialContext: { restartCount: phone.restarts },
    // An update started the app anew. It brings code, and no settings.
    ...(phone.restarts ? { isEmbeddedLaunch: false, manifest: { metadata: {}, extra: {} } } : {}),
  })
  fakeExpoModule('ExpoApplication', {
    androidId: phone.system === 'android' ? 'dd96dec43fb81c97' : null,
    getIosIdForVendorAsync: async () => '68753A44-4D6F-1226-9C60-0050E4C00067',
  })
  fakeExpoModule('ExpoSecureStore', {
    getValueWithKeyAsync: (key: string, place: Place) => later(() => readSecret(key, place)),
    setValueWithKeyAsync: (value: string, key: string, place: Place) =>
      later(() => {
        takeKey(place)
        phone.secrets.set(toSecretName(key, place), value)
      }),
    deleteValueWithKeyAsync: (key: string, place: Place) =>
      later(() => {
        phone.secrets.delete(toSecretName(key, place))
        // `saveEncryptedItem` of `SecureStoreModule.kt` passes over what doesn't reach the disk, `deleteItemImpl` fails.
        if (phone.isFull) throw new Error('Could not delete the item from SecureStore')
      }),
  })
  fakeExpoModule('ExpoLocalAuthentication', {
    hasHardwareAsync: async () => true,
    isEnrolledAsync: async () => phone.hasFingerprint,
    supportedAuthenticationTypesAsync: async () => [fingerprint],
    authenticateAsync: askForFinger,
  })
  fakeExpoModule('ExpoWebBrowser', phone.system === 'ios' ? iPhoneBrowser : androidBrowser)
  // Jest takes the package's own fake before ours, so that one is changed.
  require('expo-clipboard/mocks/ExpoClipboard').setStringAsync = async (text: string) => {
    phone.clipboard = text
    return true
  }

  fakeExpoModule('ExpoNotificationChannelManager', { setNotificationChannelAsync: async () => null })
  fakeExpoModule('ExpoNotificationChannelGroupManager', {})
  fakeExpoModule('ExpoNotificationsEmitter', { getLastNotificationResponse: getTappedPush })
  fakeExpoModule('ExpoNotificationsHandlerModule', {
    handleNotificationAsync: async (id: string, { shouldShowBanner = false }) => {
      if (shouldShowBanner) phone.banners.push(id)
    },
  })
  fakeExpoModule('ExpoNotificationPermissionsModule', {
    getPermissionsAsync: () => getPermission('push'),
    requestPermissionsAsync: () => requestPermission('push'),
  })
  fakeExpoModule('ExpoPushTokenManager', { getDevicePushTokenAsync: async () => 'push-token' })
}
