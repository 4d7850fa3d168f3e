import { stateAfter } from '../stateAfter'
import { getCache, getIOBatchStatus, getLastFetchedAt } from './selectors'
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
  ['the next load runs', [{ loading: true }, {}, { loading: true }], { loading: true, refreshing: false }],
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
