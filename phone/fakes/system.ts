/*
 * Stands in for the system behind React Native: alerts, links, calendars, sharing, accessibility
 * and the web view. What the app asks for is put on the shared `phone` object, where a test can
 * read it or answer it: an alert or an Android calendar waits there with a callback, and an opened
 * link is just noted. `fakeSystem` registers what both systems have, then the modules of the one
 * that `phone.system` names. It must run before the app requires React Native, as a module that is
 * already loaded keeps what it got.
 */
import { fakeNativeModule } from './native'
import { phone } from './phone'
import { fakeView, screenSize } from './views'

type AlertConfig = { title: string; message?: string } & Record<string, string>
type IPhoneAlertConfig = { title: string; message?: string; buttons: Record<string, string>[] }

/** Shows the phone's own question. Each button has a text, and a key by which its press is told. */
const ask = <Key>(
  { title, message }: Pick<AlertConfig, 'title' | 'message'>,
  buttons: [text: string | undefined, key: Key][],
  onPress: (key: Key) => void,
) =>
  phone.alerts.push({
    title,
    message,
    press: (button) => {
      // Of two buttons with the same text, the first gets the press. The alert stays in
      // `phone.alerts` afterwards.
      const found = buttons.find(([text]) => text === button)
      if (!found) throw new Error(`"${title}" has no button "${button}"`)
      onPress(found[1])
    },
  })

/**
 * Android's JavaScript gets these numbers as constants and `showAlert` reports a press by them, so
 * both must come from here.
 */
const buttonKeys = { buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3 }

/**
 * A place without a button has the text `undefined`, which no pressed text equals. With only
 * `buttonPositive: 'Yes'`, pressing "Yes" reports -1 and anything else throws.
 */
const showAlert = (config: AlertConfig, _onError: unknown, onAction: (action: string, key: number) => void) =>
  ask(
    config,
    Object.entries(buttonKeys).map(([place, key]) => [config[place], key]),
    (key) => onAction('buttonClicked', key),
  )

const showIPhoneAlert = (config: IPhoneAlertConfig, onAction: (key: string) => void) => {
  // An alert without buttons can still be pressed: this one becomes the text "OK" with the key
  // "0", a string, as `Object.entries` gives it.
  const buttons = config.buttons.length ? config.buttons : [{ 0: 'OK' }]
  ask(
    config,
    buttons.flatMap((button) => Object.entries(button).map(([key, text]): [string, string] => [text, key])),
    onAction,
  )
}

/** A day as the native calendars tell it. */
export const toPickedDay = (day: Date) => ({ timestamp: day.getTime(), utcOffset: -day.getTimezoneOffset() })

/** Android's calendar lies above the app. An iPhone draws its own in the page. */
const openCalendar = () =>
  new Promise((resolve) =>
    phone.calendars.push((day) => resolve({ action: 'dateSetAction', ...toPickedDay(day) })),
  )

const tellNo = (tell: (isOn: boolean) => void) => tell(false)
const announceForAccessibility = (text: string) => phone.announcements.push(text)

const linking = {
  // Read at each call, so it follows the intent with which the window was last opened.
  getInitialURL: async () => phone.intent.link ?? null,
  canOpenURL: async () => true,
  // `push` gives the new length, which is at least 1, so this resolves to true.
  openURL: async (url: string) => phone.opened.push(url) > 0,
  openSettings: async () => {},
}

const reactNativeVersion = { major: 0, minor: 86, patch: 3 }

const fakeAndroid = () => {
  fakeNativeModule('PlatformConstants', { getConstants: () => ({ Version: 35, reactNativeVersion }) })
  fakeNativeModule('IntentAndroid', linking)
  fakeNativeModule('DeviceEventManager', {
    invokeDefaultBackPressHandler: () => {
      phone.hasExited = true
    },
  })
  fakeNativeModule('DialogManagerAndroid', {
    getConstants: () => ({ buttonClicked: 'buttonClicked', dismissed: 'dismissed', ...buttonKeys }),
    showAlert,
  })
  fakeNativeModule('AccessibilityInfo', {
    isReduceMotionEnabled: tellNo,
    isTouchExplorationEnabled: tellNo,
    announceForAccessibility,
  })
  fakeNativeModule('SoundManager', { playTouchSound: () => {} })
  fakeNativeModule('ShareModule', { share: async () => ({ action: 'sharedAction' }) })
  for (const name of ['RNCDatePicker', 'RNCTimePicker', 'RNCMaterialDatePicker', 'RNCMaterialTimePicker'])
    fakeNativeModule(name, { open: openCalendar, dismiss: async () => true })
}

const fakeIPhone = () => {
  fakeNativeModule('PlatformConstants', {
    getConstants: () => ({
      osVersion: '26.1',
      systemName: 'iOS',
      interfaceIdiom: 'phone',
      isTesting: false,
      reactNativeVersion,
    }),
  })
  fakeNativeModule('LinkingManager', linking)
  fakeNativeModule('AlertManager', { alertWithArgs: showIPhoneAlert })
  fakeNativeModule('AccessibilityManager', {
    getCurrentReduceMotionState: tellNo,
    getCurrentVoiceOverState: tellNo,
    announceForAccessibility,
    announceForAccessibilityWithOptions: announceForAccessibility,
  })
  fakeNativeModule('ActionSheetManager', {
    showShareActionSheetWithOptions: (
      _options: object,
      _onError: unknown,
      onEnd: (isShared: boolean) => void,
    ) => onEnd(true),
  })
}

/** React Native's own native modules, and those of libraries without Expo. */
export const fakeSystem = () => {
  // Jest's preset replaces their JavaScript too, which is to be the real one here.
  jest.dontMock('react-native/Libraries/AppState/AppState')
  jest.dontMock('react-native/Libraries/Linking/Linking')
  jest.dontMock('react-native/Libraries/Components/AccessibilityInfo/AccessibilityInfo')

  // The same size that views fill when their style names none, so that layout and `Dimensions`
  // agree.
  const window = { ...screenSize, scale: 2, fontScale: 1 }
  fakeNativeModule('DeviceInfo', { getConstants: () => ({ Dimensions: { window, screen: window } }) })
  fakeNativeModule('AppState', {
    // `launch` sets `phone.state` before it installs the fakes, so an app started behind begins as
    // "background".
    getConstants: () => ({ initialAppState: phone.state }),
    getCurrentAppState: (tell: (state: object) => void) => tell({ app_state: phone.state }),
  })
  if (phone.system === 'ios') fakeIPhone()
  else fakeAndroid()
  fakeNativeModule('RNCWebViewModule', {
    isFileUploadSupported: async () => true,
    // A page that the app refuses leaves no trace; an allowed one is noted as a `loadUrl` command
    // with its lock.
    shouldStartLoadWithLockIdentifier: (isAllowed: boolean, lock: unknown) => {
      if (isAllowed) phone.commands.push({ name: 'loadUrl', values: [lock] })
    },
  })
  // Runs once, shortly after the view is mounted. A later change of `newSource` reports no
  // loading.
  fakeView('RNCWebView', ({ newSource, onLoadingStart, onLoadingFinish }) => {
    const page = { url: newSource.uri, title: '', canGoBack: false, canGoForward: false }
    onLoadingStart({ nativeEvent: { ...page, loading: true } })
    onLoadingFinish({ nativeEvent: { ...page, loading: false } })
  })
}
