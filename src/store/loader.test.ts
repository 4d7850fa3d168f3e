import type { ApiResponse } from '@/api'
import { log } from '@/device'
import { session } from '@/services'
import { createStore } from './createStore'
import { FeatureActions } from './features'
import { createLoader } from './loader'

type Flags = Record<string, boolean>

const flags = { onfido: true }

const answer = (changes: Partial<ApiResponse<Flags>> = {}): ApiResponse<Flags> => ({
  ok: true,
  status: 200,
  data: flags,
  headers: { etag: '"1"' },
  config: { url: '/features/', method: 'get', headers: {} },
  ...changes,
})

/** Served from the answer cache. */
const unchanged = answer({
  status: 304,
  headers: {},
  config: { url: '/features/', method: 'get', headers: { 'If-None-Match': '"1"' } },
})

const load = (response: ApiResponse<Flags>) =>
  createLoader({
    call: async () => response,
    store: (features) => FeatureActions.setFeatures({ features }),
    slice: 'features',
  })

const aStorage = (rows: Record<string, string> = {}) => ({
  readAll: async () => rows,
  write: async (changes: Record<string, string | null>) => {
    Object.assign(rows, changes)
  },
})

beforeEach(() => {
  log.entries.length = 0
})

test('an answer is stored once; the same answer from the cache changes nothing', async () => {
  const { store } = await createStore(aStorage())
  expect(await store.dispatch(load(answer()))).toEqual({ result: flags })
  const held = store.getState()
  expect(held.features.items).toEqual(flags)
  expect(await store.dispatch(load(unchanged))).toEqual({ result: flags })
  expect(store.getState()).toBe(held)
})

test.each([
  ['lost', { 'features/items': null }],
  ['damaged', { 'features/items': '{"onfi' }],
  ['older than the cache', { 'features/items': '{}', 'features/etags': '{"/features/":"\\"0\\""}' }],
])('data that is %s comes back from the cache, though the platform has nothing new', async (_, change) => {
  const rows: Record<string, string> = {}
  const before = await createStore(aStorage(rows))
  await before.store.dispatch(load(answer()))
  await before.flush()

  const left = Object.entries({ ...rows, ...change }).flatMap(([key, text]) =>
    text === null ? [] : [[key, text]],
  )
  const { store } = await createStore(aStorage(Object.fromEntries(left)))
  expect(store.getState().features.items).toEqual({})
  await store.dispatch(load(unchanged))
  expect(store.getState().features.items).toEqual(flags)
})

test('a refused answer changes nothing and says what went wrong', async () => {
  const { store } = await createStore(aStorage())
  const refused = answer({ ok: false, status: 500, problem: 'SERVER_ERROR', data: { broken: true } })
  expect(await store.dispatch(load(refused))).toEqual({ error: { code: 'status: 500' } })
  expect(store.getState().features.items).toEqual({})
})

test('an answer for a client who has signed out meanwhile is dropped in silence', async () => {
  const { store } = await createStore(aStorage())
  const loading = store.dispatch(load(answer({ ok: false, status: 500 })))
  session.end()
  expect((await loading).error).toBeDefined()
  const answered = store.dispatch(load(answer()))
  session.end()
  expect((await answered).error).toBeDefined()
  expect(store.getState().features.items).toEqual({})
  expect(log.entries.filter(({ name }) => name !== 'breadcrumb')).toEqual([])
})

test('an answer that can’t be stored is reported, and the load has failed', async () => {
  const { store } = await createStore(aStorage())
  const odd = createLoader({
    call: async () => answer(),
    store: () => FeatureActions.setFeatures(null as never),
  })
  expect((await store.dispatch(odd)).error).toBeDefined()
  expect(log.entries.map(({ name }) => name)).toContain('exception')
})
