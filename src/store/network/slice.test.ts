import { stateAfter } from '../stateAfter'
import {
  dashboardKey,
  getAnalyticsKey,
  getAnswersKey,
  getHoldingKey,
  getOutlineKey,
  getPortfolioKey,
  getPresetKey,
  getSecurityKey,
} from './keys'
import { getCache, getIOBatchStatus, getLastFetchedAt, isBatchOutdated } from './selectors'
import type { BatchStatus } from './slice'
import { NetworkActions } from './slice'

const { resetCache, setCache, setIOBatchStatus } = NetworkActions
const key = 'dashboard'

beforeEach(() => jest.useFakeTimers({ now: 5000 }))
afterEach(() => jest.useRealTimers())

test.each<[string, { loading?: boolean; refreshing?: boolean }[], BatchStatus | undefined]>([
  ['never used', [], undefined],
  ['a load runs', [{ loading: true }], { loading: true, refreshing: false }],
  ['a load has ended', [{ loading: true }, {}], { loading: false, refreshing: false, lastFetchedAt: 5000 }],
  [
    'a pull-to-refresh has ended',
    [{ refreshing: true }, { refreshing: false }],
    { loading: false, refreshing: false, lastFetchedAt: 5000 },
  ],
  ['an end without a start', [{ loading: false }], { loading: false, refreshing: false }],
  [
    'the next load runs',
    [{ loading: true }, {}, { loading: true }],
    { loading: true, refreshing: false, lastFetchedAt: 5000 },
  ],
])('a set of loads: %s', (_, changes, expected) => {
  const state = stateAfter(...changes.map((change) => setIOBatchStatus({ key, ...change })))
  expect(getIOBatchStatus(state, key)).toEqual(expected)
  expect(getLastFetchedAt(state, key)).toBe(expected?.lastFetchedAt)
})

test('a path has one cached answer, data and ETag together', () => {
  const url = '/portfolios/'
  const newer = setCache({ url, cache: { etag: '"2"', data: [2] } })
  const state = stateAfter(setCache({ url, cache: { etag: '"1"', data: [1], query: 'a=1' } }), newer)
  expect(getCache(state, url)).toEqual({ etag: '"2"', data: [2] })
  expect(getCache(stateAfter(newer, resetCache({ url })), url)).toBeUndefined()
})

test('other figures of a portfolio outdate what is worked out from them, and nothing beside it', () => {
  const following = [
    dashboardKey,
    getPortfolioKey(12),
    getAnalyticsKey(),
    getAnalyticsKey(12),
    getHoldingKey('REGION', 3),
    getHoldingKey('REGION', 3, 12),
    getOutlineKey(12),
    getSecurityKey(12, 12),
  ]
  const others = [
    getPortfolioKey(13),
    getAnalyticsKey(13),
    getHoldingKey('REGION', 12, 13),
    getOutlineKey(1),
    getSecurityKey(12),
    getSecurityKey(12, 13),
    getAnswersKey(12),
    getPresetKey(12),
  ]
  const state = stateAfter(
    ...[...following, ...others].map((each) => setIOBatchStatus({ key: each })),
    NetworkActions.setFiguresOutdated({ portfolioIds: [12] }),
  )
  expect([...following, ...others].filter((each) => isBatchOutdated(state, each))).toEqual(following)
})
