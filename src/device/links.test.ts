/*
 * Checks which addresses may be opened, how a link that arrives is told to listeners, and how
 * links are taken apart and put together. `testSwitches.openLink` plays an arriving link; one test
 * loads the phone's version by its full file name, with React Native's `Linking` mocked.
 */
import { Linking } from 'react-native'
import { browser, links, log, parseLink } from '.'
import { testSwitches } from './testSwitches'

// URL parsing drops leading spaces and line breaks within, so the two altered `javascript:`
// addresses would still name that scheme.
test.each([
  ['https://www.brimvale.example/terms/', true],
  ['HTTP://localhost:4010/bank/', true],
  ['tel:+442071234567', true],
  ['mailto:help@brimvale.example', true],
  ['brimvale:///claim-bonus', true],
  ['javascript:alert(1)', false],
  [' javascript:alert(1)', false],
  ['java\nscript:alert(1)', false],
  ['intent://x#Intent;end', false],
  ['file:///etc/hosts', false],
  ['#N/A', false],
  ['', false],
])('%j opens: %s', async (address, isOpened) => {
  // The log is one shared array: emptying it in place keeps the reference, and entries of an
  // earlier row can't fail a refused address.
  log.entries.length = 0
  expect(await links.openURL(address)).toBe(isOpened)
  if (!isOpened) expect(log.entries).toEqual([])
})

test('the in-app browser shows web pages only', async () => {
  expect(await browser.open('https://www.brimvale.example/terms/')).toBe(true)
  expect(await browser.open('brimvale://dashboard/')).toBe(false)
})

test("the app's own link comes back as one that arrives, until nobody listens", async () => {
  const arrived: string[] = []
  const stop = links.onURL((url) => arrived.push(url))
  await links.openURL('brimvale-staging:///claim-bonus')
  testSwitches.openLink('https://www.brimvale.example/dashboard/')
  stop()
  testSwitches.openLink('brimvale://dashboard/')
  expect(arrived).toEqual(['brimvale-staging:///claim-bonus', 'https://www.brimvale.example/dashboard/'])
})

test('a link that arrives while the app starts is told once, though Android also names it as the first', async () => {
  const { links: phone }: typeof import('./links') = require('./links.ts')
  const listen = jest.spyOn(Linking, 'addEventListener').mockReturnValue({ remove: jest.fn() } as never)
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('brimvale://dashboard/')
  const hear = jest.fn()
  const stop = phone.onURL(hear)
  expect(await phone.getInitialURL()).toBe('brimvale://dashboard/')
  // The spy kept the handler that `onURL` registered as its second argument. Calling it makes this
  // link the one that arrived last, so `getInitialURL` gives null until `stop` forgets it.
  listen.mock.lastCall?.[1]({ url: 'brimvale://dashboard/' })
  expect(hear.mock.calls).toEqual([['brimvale://dashboard/']])
  expect(await phone.getInitialURL()).toBe(null)
  stop()
  expect(await phone.getInitialURL()).toBe('brimvale://dashboard/')
})

// Three slashes leave the host empty. A closing slash after the host gives an empty path, none
// gives undefined; in the query `%25` becomes "%" and "+" a space.
test.each([
  ['brimvale://dashboard/portfolio/12/', 'dashboard', 'portfolio/12/', {}],
  ['brimvale:///true-layer/setup-bank?id=3', '', 'true-layer/setup-bank', { id: '3' }],
  [
    'https://www.brimvale.example/dashboard/?a=50%25+off',
    'www.brimvale.example',
    'dashboard/',
    { a: '50% off' },
  ],
  ['brimvale://e2e_reset', 'e2e_reset', undefined, {}],
  ['brimvale://dashboard/', 'dashboard', '', {}],
])('%s is read in its parts', (link, host, path, query) => {
  expect(parseLink(link)).toEqual({ scheme: link.split(':')[0], host, path, query })
})

test('what is no link has no parts', () => expect(parseLink('dashboard')).toBeUndefined())

test('a link back to the app keeps its values whole and leaves absent ones out', () => {
  // `&` within a value must become `%26`, or it would begin another value.
  const link = links.createURL('true-layer/setup-bank', {
    portfolioId: 12,
    name: 'Anna & Ben',
    id: undefined,
  })
  expect(link).toBe('brimvale-staging://true-layer/setup-bank?portfolioId=12&name=Anna%20%26%20Ben')
})
