import { openBrowserAsync } from 'expo-web-browser'

jest.mock('expo-web-browser', () => ({ openBrowserAsync: jest.fn(async () => ({ type: 'opened' })) }))

const { browser } = require('./browser.ts') as typeof import('./browser')

test.each([
  ['a public page stays in the list of open apps', false, true],
  ['a private one leaves it with the client', true, false],
])('Android opens each page by its own address: %s', async (_, isPrivate, showInRecents) => {
  const url = `https://www.brimvale.example/${isPrivate}/`
  expect(await browser.open(url, { isPrivate })).toBe(true)
  expect(openBrowserAsync).toHaveBeenLastCalledWith(url, { useProxyActivity: false, showInRecents })
})
