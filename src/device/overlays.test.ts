import { Alert as PhoneAlert, Share } from 'react-native'
import { scenes } from './scenes'

let close: (answer: object) => void
const mockOpen = () =>
  new Promise<never>((resolve) => {
    close = resolve as typeof close
  })

jest.mock('expo-web-browser', () => ({ openBrowserAsync: () => mockOpen() }))
jest.mock('expo-image-picker', () => ({ launchImageLibraryAsync: () => mockOpen() }))
jest.mock('expo-document-picker', () => ({ getDocumentAsync: () => mockOpen() }))
jest.mock('expo-store-review', () => ({ requestReview: async () => {} }))
jest.spyOn(Share, 'share').mockImplementation(mockOpen)
jest.spyOn(PhoneAlert, 'alert').mockImplementation((_title, _message, buttons) => {
  close = () => buttons?.[0]?.onPress?.()
})

const { Alert } = require('./Alert.ts') as typeof import('./Alert')
const { browser } = require('./browser.ts') as typeof import('./browser')
const { pickers } = require('./pickers.ts') as typeof import('./pickers')
const { share } = require('./share.ts') as typeof import('./share')
const { storeReview } = require('./storeReview.ts') as typeof import('./storeReview')

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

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
    await jest.advanceTimersByTimeAsync(0)
    expect([50, 1400, 300].map(press)).toEqual([isUnasked, isUnasked, false])
  }
})
