import { dismissBrowser, openBrowserAsync } from 'expo-web-browser'

jest.mock('expo-web-browser', () => ({
  openBrowserAsync: jest.fn(async () => ({ type: 'opened' })),
  dismissBrowser: jest.fn(),
}))

const { browser } = require('./browser.ts') as typeof import('./browser')

test.each([
  ['a public page stays in the list of open apps', false, true],
  ['a private one leaves it with the client', true, false],
])('Android opens each page by its own address: %s', async (_, isPrivate, showInRecents) => {
  const url = `https://www.brimvale.example/${isPrivate}/`
  expect(await browser.open(url, { isPrivate })).toBe(true)
  expect(openBrowserAsync).toHaveBeenLastCalledWith(url, { useProxyActivity: false, showInRecents })
})

test('an iPhone page that was still sliding in as the lock came is taken away by the next lock', async () => {
  jest.useFakeTimers()
  const never = new Promise<never>(() => {})
  jest.mocked(openBrowserAsync).mockReturnValueOnce(never)
  jest.mocked(dismissBrowser).mockReturnValue(never)
  browser.open('https://www.brimvale.example/')
  const reveals = [browser.conceal(), browser.conceal()]
  expect(dismissBrowser).toHaveBeenCalledTimes(1)
  await jest.advanceTimersByTimeAsync(2000)
  for (const reveal of reveals) reveal()
  browser.conceal()
  expect(dismissBrowser).toHaveBeenCalledTimes(2)
})
