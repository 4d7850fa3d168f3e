/*
 * Checks how the securities state is filled and read. The provider and selector tests work on
 * plain values, with the state built from actions by stateAfter, so they need neither a store nor
 * the network. The loader tests dispatch against a store from createStore with the API calls
 * mocked, and compare both the answer of the dispatch and what the state holds afterwards.
 */
import { Image } from 'expo-image'
import type { ApiResponse, Security, SentCollectionGroup } from '@/api'
import { SecuritiesApi } from '@/api'
import { aCollection, aCollectionGroup, aSecurity } from '@/testing'
import { createStore } from '../createStore'
import { stateAfter } from '../stateAfter'
import { fetchCollectionsIO, fetchSecuritiesIO } from './loaders'
import { isIndependent, toProviders } from './providers'
import {
  getCollection,
  getCollectionBySlug,
  getCollectionGroupByCollectionId,
  getCollectionGroupsByLayout,
  getCollections,
  getSecurity,
  getSecurityCollections,
  getSecurityVisibleCollections,
  getVisibleSecurities,
} from './selectors'
import { SecurityActions } from './slice'

// The spies sit on the shared SecuritiesApi and Image objects, so without this one test's answers
// would reach the next.
afterEach(() => jest.restoreAllMocks())

// Punctuation and spaces become a single space before the comparison, so "-INDEPENDENT!" matches,
// while "In-DEPENDENT." turns into the two words "in dependent" and does not.
test.each([
  ['independent', true],
  ['  In-DEPENDENT. ', false],
  ['-INDEPENDENT!', true],
  ['Independent Funds', false],
])('%j is the name of independent ETFs: %s', (name, expected) => {
  expect(isIndependent(name)).toBe(expected)
})

// Capitals sort before small letters, so the names come as Beacon, Independent, Kestrel,
// independent: the first independent spelling stands for both and moves to the end without a logo.
// Ashdown isn't visible and the empty name is no provider, so both are dropped.
test('providers: those of visible ETFs by name, each with its first logo, the independent ones last', () => {
  const securities = [
    { provider_filter_name: 'Kestrel', logo_uri: 'k1' },
    { provider_filter_name: 'independent', logo_uri: 'i1' },
    { provider_filter_name: 'Independent', logo_uri: 'i2' },
    { provider_filter_name: 'Ashdown', logo_uri: 'a', is_visible_in_universe: false },
    { provider_filter_name: '', logo_uri: 'none' },
    { provider_filter_name: 'Beacon', logo_uri: 'b' },
    { provider_filter_name: 'Kestrel', logo_uri: 'k2' },
  ].map(aSecurity)
  expect(toProviders(securities)).toEqual([
    { name: 'Beacon', logo_uri: 'b' },
    { name: 'Kestrel', logo_uri: 'k1' },
    { name: 'Independent' },
  ])
  expect(toProviders([])).toEqual([])
})

test('finds ETFs by number and lists the visible ones', () => {
  const securities = [aSecurity({ id: 1 }), aSecurity({ id: 2, is_visible_in_universe: false })]
  const state = stateAfter(SecurityActions.setSecurities({ securities }))
  expect(getSecurity(state, 2)).toEqual(securities[1])
  // A Map doesn't convert its keys, so an id that arrives as text finds nothing.
  expect(getSecurity(state, '2' as unknown as number)).toBeUndefined()
  expect(getVisibleSecurities(state)).toEqual([securities[0]])
})

describe('collections', () => {
  const [popular, bonds, partner] = [
    aCollection({ id: 2, slug: 'popular-etfs' }),
    aCollection({ id: 3, slug: 'bonds' }),
    aCollection({ id: 7, slug: 'northlight' }),
  ]
  const featured = aCollectionGroup({ slug: 'featured-partners', layout: 'featured', collections: [partner] })
  // The partner collection is in both groups, and the featured one is stored first: the
  // first-match checks below depend on that order.
  const blocks = aCollectionGroup({ layout: 'blocks', collections: [popular, bonds, partner] })
  const summaries = [2, 7, 9].map((id) => ({
    id,
    title: 'A collection',
    style: 'primary',
    background_color: '',
    icon_url: '',
    icon_dark_theme: '',
  }))
  const state = stateAfter(
    SecurityActions.setCollections({ collections: [featured, blocks] }),
    SecurityActions.setSecurityDetails({ detailedSecurity: aSecurity({ id: 1, collections: summaries }) }),
  )

  test('are found across all groups, the first match wins', () => {
    expect(getCollection(state, 3)).toEqual(bonds)
    expect(getCollectionBySlug(state, 'northlight')).toEqual(partner)
    // The result follows the stored order, not that of the ids asked for, and the unknown 9 is
    // passed over.
    expect(getCollections(state, [3, 2, 9])).toEqual([popular, bonds])
    expect(getCollectionGroupByCollectionId(state, 7)).toEqual(featured)
    expect(getCollectionGroupsByLayout(state, 'inline')).toEqual([])
  })

  test('that came without their ETFs are left out alone', () => {
    const incomplete = { ...aCollection({ id: 4 }), security_ids: null }
    const collections = [
      { ...blocks, collections: null },
      { ...blocks, collections: [incomplete] },
      { ...blocks, collections: [incomplete, bonds] },
    ]
    // A group whose list is null, or has no complete collection left, goes as a whole; the third
    // one stays with bonds alone.
    expect(getSecurityCollections(stateAfter(SecurityActions.setCollections({ collections })))).toEqual([
      { ...blocks, collections: [bonds] },
    ])
  })

  test('on the page of an ETF are those whose first group has tiles', () => {
    // Collection 2 is first found in the blocks group and stays; 7 is first found in the featured
    // group and 9 in none, so both go.
    expect(getSecurityVisibleCollections(state, 1).map(({ id }) => id)).toEqual([2])
    expect(getSecurityVisibleCollections(state, 5)).toEqual([])
  })
})

const noDisk = { readAll: async () => ({}), write: async () => {} }

const answer = <T>(data?: T, changes: Partial<ApiResponse<T>> = {}): ApiResponse<T> => ({
  ok: true,
  status: 200,
  data,
  headers: {},
  config: { url: '/securities/', headers: {} },
  ...changes,
})

test('the universe is stored together with its providers', async () => {
  const securities = [aSecurity({ provider_filter_name: 'Kestrel', logo_uri: 'k' })]
  jest.spyOn(SecuritiesApi, 'fetchSecurities').mockResolvedValue(answer<Security[]>(securities))
  const { store } = await createStore(noDisk)
  expect(await store.dispatch(fetchSecuritiesIO())).toEqual({ result: securities })
  const { items, providers } = store.getState().securities
  expect({ items, providers }).toEqual({ items: securities, providers: [{ name: 'Kestrel', logo_uri: 'k' }] })
})

test('collections come with their pictures and fail without a word', async () => {
  // Set before the load, so that timers started by it are ones the test can run.
  jest.useFakeTimers()
  const prefetch = jest.spyOn(Image, 'prefetch').mockRejectedValue(new Error('offline'))
  const call = jest.spyOn(SecuritiesApi, 'fetchCollections')
  const groups = [
    { ...aCollectionGroup(), collections: null },
    aCollectionGroup({ collections: [aCollection({ icon: 'icon', logo: '', background_full: 'full' })] }),
  ]

  call.mockResolvedValueOnce(answer<SentCollectionGroup[]>(groups))
  const { store } = await createStore(noDisk)
  expect(await store.dispatch(fetchCollectionsIO())).toEqual({ result: groups })
  expect(store.getState().securities.collections).toEqual(groups)
  await jest.runAllTimersAsync()
  // The empty logo and the group without collections lead to no call, and the rejected prefetches
  // don't undo the load.
  expect(prefetch.mock.calls).toEqual([['icon'], ['full']])

  call.mockResolvedValueOnce(
    answer<SentCollectionGroup[]>(undefined, { ok: false, status: 500, problem: 'SERVER_ERROR' }),
  )
  expect(await store.dispatch(fetchCollectionsIO())).toHaveProperty('error')
  // The failed answer leaves the earlier groups in place.
  expect(store.getState().securities.collections).toEqual(groups)
  jest.useRealTimers()
})
