/*
 * Checks how long `scenes` ignores presses on a screen that changed while something of the system
 * covered it. The mocked openers that report their end stay open until the test calls the shared
 * `close`, and fake timers decide how much time passes between steps. The modules are loaded with
 * `require` once the spies are in place.
 */
import { render } from '@testing-library/react-native'
import { createElement } from 'react'
import { Alert as PhoneAlert, Platform, Share } from 'react-native'
import { scenes } from './scenes'

let close: (answer: object) => void
const mockOpen = () =>
  new Promise<never>((resolve) => {
    close = resolve as typeof close
  })

// Jest lifts these calls to the top of the file, where a factory may use such an outside variable
// only if its name begins with `mock`; the inner function puts off reading it until a call.
jest.mock('expo-web-browser', () => ({ openBrowserAsync: () => mockOpen() }))
jest.mock('expo-image-picker', () => ({ launchImageLibraryAsync: () => mockOpen() }))
jest.mock('expo-document-picker', () => ({ getDocumentAsync: () => mockOpen() }))
jest.mock('@react-native-community/datetimepicker', () => () => null)
jest.mock('expo-store-review', () => ({ requestReview: async () => {} }))
jest.spyOn(Share, 'share').mockImplementation(mockOpen)
jest.spyOn(PhoneAlert, 'alert').mockImplementation((_title, _message, buttons) => {
  close = () => buttons?.[0]?.onPress?.()
})

const { Alert } = require('./Alert.ts') as typeof import('./Alert')
const { browser } = require('./browser.ts') as typeof import('./browser')
const { DatePicker } = require('./DatePicker.tsx') as typeof import('./DatePicker')
const { pickers } = require('./pickers.ts') as typeof import('./pickers')
const { share } = require('./share.ts') as typeof import('./share')
const { storeReview } = require('./storeReview.ts') as typeof import('./storeReview')

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/**
 * Fake timers move `performance.now()` too, so the press comes exactly `pause` milliseconds later.
 */
const press = (pause: number) => {
  jest.advanceTimersByTime(pause)
  return scenes.ignores({ x: 200, y: 700 }, performance.now())
}

test.each<[string, () => unknown, boolean]>([
  ['a page', () => browser.open('https://www.brimvale.example'), true],
  ['a question', () => Alert.alert('Try later'), true],
  ['the photos', () => pickers.pickImage(), true],
  ['the documents', () => pickers.pickPdf(), true],
  ['the share sheet', () => share({ link: 'https://www.brimvale.example', title: 'Outline' }), true],
  ['what tells nothing of its end', () => storeReview.request(), false],
])('what comes unasked under %s can be pressed once it could be read', async (_, open, isTold) => {
  for (const isUnasked of [false, true]) {
    open()
    scenes.change(isUnasked)
    jest.advanceTimersByTime(2000)
    if (isTold) close({})
    // Lets the promise settled by `close` run its callbacks before the first press.
    await jest.advanceTimersByTimeAsync(0)
    // The pauses add up: presses come at 50, 1450 and 1750 ms, and after an unasked change the
    // first two are ignored.
    expect([50, 1400, 300].map(press)).toEqual([isUnasked, isUnasked, false])
  }
})

test.each([
  ['android', true],
  ['ios', false],
] as const)('the calendar of %s covers the app: %s', (system, isCovered) => {
  jest.replaceProperty(Platform, 'OS', system)
  const nothing = () => {}
  const { unmount } = render(
    createElement(DatePicker, { value: new Date(), onSelect: nothing, onDismiss: nothing }),
  )
  scenes.change(true)
  // On Android the press 2 seconds after the change is still ignored, and the next, 2 seconds on,
  // is not.
  expect(press(2000)).toBe(isCovered)
  expect(press(2000)).toBe(false)
  unmount()
})
