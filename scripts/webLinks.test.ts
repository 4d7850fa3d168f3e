import { readFileSync } from 'node:fs'
import { AppState, Platform } from 'react-native'
import { browser } from '@/device'
import { getEndpoints, navigationRef } from '@/services'
import config from '../app.config'
import { handleLinks, targets } from '../src/app/links/handleLinks'

/** Pages of the web site, and whether the app has a screen for them. */
const pages: [path: string, isKnown: boolean][] = [
  ['/dashboard/', true],
  ['/dashboard/etfs/', true],
  ['/dashboard/etfs/collections/high-income/', true],
  ['/dashboard/etfs/collections/high-income/story/3/', true],
  ['/dashboard/story/3/', true],
  ['/dashboard/portfolio/12/', true],
  ['/dashboard/analytics/regions/', true],
  ['/dashboard/analytics/12/regions/', true],
  ['/dashboard/analytics/12/sectors/', true],
  ['/dashboard/analytics/holdings/', true],
  ['/dashboard/analytics/12/holdings/', true],
  ['/dashboard/analytics/assets/', true],
  ['/dashboard/analytics/12/assets/', true],
  ['/dashboard/reports/', true],
  ['/dashboard/reports/create-report/', true],
  ['/dashboard/transactions/', true],
  ['/dashboard/transfer-isa/', true],
  ['/dashboard/profile/invite/', true],
  ['/create-new-portfolio/', true],
  ['/claim-bonus', true],
  ['/true-layer/instant-payment', true],
  ['/true-layer/recurring-payment', true],
  ['/true-layer/setup-bank', true],
  ['/two-factor-auth-setup/', true],
  ['/terms/', false],
  ['/claim-bonus/', false],
  ['/claim-bonus-terms/', false],
  ['/create-new-portfolio/terms/', false],
  ['/true-layer/', false],
  ['/true-layer/privacy', false],
  ['/two-factor-auth-setup/help/', false],
  ['/dashboard/profile/', false],
  ['/dashboard/profile/settings/', false],
  ['/dashboard/portfolio/', false],
  ['/dashboard/portfolio/12', false],
  ['/dashboard/portfolio/12/settings/', false],
  ['/dashboard/portfolio/12/add-funds/bank-transfer/', false],
  ['/dashboard/analytics/', false],
  ['/dashboard/analytics/12/', false],
  ['/dashboard/analytics/bonds/', false],
  ['/dashboard/reports/2026/', false],
]

const toLiteral = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')

/** Android's ".*" ends at the first character that is the one after it, whatever follows. */
const readPattern = (pattern: string) =>
  new RegExp(`^${toLiteral(pattern).replace(/\\\.\\\*(.)/g, (_, next) => `[^${next}]*${next}`)}$`)

const patterns = (config.android?.intentFilters ?? [])
  .flatMap(({ data }) => data ?? [])
  .map(({ pathPattern = '' }) => readPattern(pathPattern))

const opensOnAndroid = (path: string) => patterns.some((pattern) => pattern.test(path))

/** The first component that fits decides. Its "*" is any text, also with slashes in it, and its "?" any character. */
const opensOnIPhone = (path: string) => {
  const [file = ''] = /\{ "webcredentials".*?\n\s*\n/s.exec(readFileSync('docs/release.md', 'utf8')) ?? []
  const components: { '/': string; exclude?: boolean }[] = JSON.parse(file).applinks.details[0].components
  const found = components.find((component) =>
    new RegExp(`^${toLiteral(component['/']).replaceAll('\\*', '.*').replaceAll('\\?', '.')}$`).test(path),
  )
  return found !== undefined && !found.exclude
}

const open = jest.spyOn(browser, 'open').mockResolvedValue(true)

beforeEach(() => {
  open.mockClear()
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true)
  jest.spyOn(navigationRef, 'dispatch').mockReturnValue()
  AppState.currentState = 'active'
})

const site = getEndpoints().brimvale.host

const follow = async (link: string) => {
  handleLinks(link)
  await new Promise(setImmediate)
  return open.mock.calls.map(([address]) => address)
}

test.each(pages)('a link to %s opens the app: %s', async (path, isKnown) => {
  expect([opensOnAndroid(path), opensOnIPhone(path)]).toEqual([isKnown, isKnown])
  const link = `${site}${path}?id=3`
  expect(await follow(link)).toEqual(isKnown ? [] : [link])
})

test('no page that the app knows is missing above', () => {
  for (const [pattern] of targets)
    expect([pattern, pages.some(([path]) => pattern.test(path.slice(1)))]).toEqual([pattern, true])
})

test.each([
  ['android', `${site}/terms/`],
  ['ios', `${site.replace('https', 'http')}/terms/`],
  ['ios', `${site}.elsewhere.example/terms/`],
  ['ios', `${site}@elsewhere.example/terms/`],
  ['ios', 'https://elsewhere.example/terms/'],
  ['ios', 'brimvale://terms/'],
] as const)('on %s no page opens for %s', async (system, link) => {
  jest.replaceProperty(Platform, 'OS', system)
  expect(await follow(link)).toEqual([])
})
