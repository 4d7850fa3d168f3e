import { fakeNativeModule } from './native'
import { phone } from './phone'
import { fakeView, screenSize } from './views'

type AlertConfig = { title: string; message?: string } & Record<string, string>

const buttonKeys = { buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3 }

const showAlert = (config: AlertConfig, _onError: unknown, onAction: (action: string, key: number) => void) =>
  phone.alerts.push({
    ...config,
    press: (button) => {
      const found = Object.entries(buttonKeys).find(([place]) => config[place] === button)
      if (!found) throw new Error(`"${config.title}" has no button "${button}"`)
      onAction('buttonClicked', found[1])
    },
  })

const openCalendar = () =>
  new Promise((resolve) =>
    phone.calendars.push((day) =>
      resolve({ action: 'dateSetAction', timestamp: day.getTime(), utcOffset: -day.getTimezoneOffset() }),
    ),
  )

/** React Native's own native modules, and those of libraries without Expo. */
export const fakeSystem = () => {
  // Jest's preset replaces their JavaScript too, which is to be the real one here.
  jest.dontMock('react-native/Libraries/AppState/AppState')
  jest.dontMock('react-native/Libraries/Linking/Linking')
  jest.dontMock('react-native/Libraries/Components/AccessibilityInfo/AccessibilityInfo')

  const window = { ...screenSize, scale: 2, fontScale: 1 }
  fakeNativeModule('DeviceInfo', { getConstants: () => ({ Dimensions: { window, screen: window } }) })
  fakeNativeModule('PlatformConstants', {
    getConstants: () => ({ Version: 35, reactNativeVersion: { major: 0, minor: 86, patch: 3 } }),
  })
  fakeNativeModule('AppState', {
    getConstants: () => ({ initialAppState: phone.state }),
    getCurrentAppState: (tell: (state: object) => void) => tell({ app_state: phone.state }),
  })
  fakeNativeModule('IntentAndroid', {
    getInitialURL: async () => phone.intent.link ?? null,
    canOpenURL: async () => true,
    openURL: async (url: string) => phone.opened.push(url) > 0,
    openSettings: async () => {},
  })
  fakeNativeModule('DeviceEventManager', {
    invokeDefaultBackPressHandler: () => {
      phone.hasExited = true
    },
  })
  fakeNativeModule('DialogManagerAndroid', {
    getConstants: () => ({ buttonClicked: 'buttonClicked', dismissed: 'dismissed', ...buttonKeys }),
    showAlert,
  })
  const tellNo = (tell: (isOn: boolean) => void) => tell(false)
  fakeNativeModule('AccessibilityInfo', {
    isReduceMotionEnabled: tellNo,
    isTouchExplorationEnabled: tellNo,
    announceForAccessibility: (text: string) => phone.announcements.push(text),
  })
  fakeNativeModule('SoundManager', { playTouchSound: () => {} })
  fakeNativeModule('ShareModule', { share: async () => ({ action: 'sharedAction' }) })
  for (const name of ['RNCDatePicker', 'RNCTimePicker', 'RNCMaterialDatePicker', 'RNCMaterialTimePicker'])
    fakeNativeModule(name, { open: openCalendar, dismiss: async () => true })
  fakeNativeModule('RNCWebViewModule', {
    isFileUploadSupported: async () => true,
    shouldStartLoadWithLockIdentifier: () => {},
  })
  fakeView('RNCWebView', ({ newSource, onLoadingStart, onLoadingFinish }) => {
    const page = { url: newSource.uri, title: '', canGoBack: false, canGoForward: false }
    onLoadingStart({ nativeEvent: { ...page, loading: true } })
    onLoadingFinish({ nativeEvent: { ...page, loading: false } })
  })
}
