/*
 * Runs a loader against a real store and a mocked request, to pin down what is stored, when a
 * failed load is repeated and how often a failure is reported. Answers queued on the mock are used
 * up first, then its default success ends the chain of repeats. The loader is shared by the tests
 * and keeps its running loads and retry timers between them, so the session has to end after each
 * one.
 */
import type { ApiResponse } from '@/api'
import { log } from '@/device'
import { session } from '@/services'
import { createStore } from './createStore'
import { FeatureActions } from './features/slice'
import { createLoader } from './loader'

type Flags = Record<string, boolean>

const flags = { onfido: true }

const answer = (changes: Partial<ApiResponse<Flags>> = {}): ApiResponse<Flags> => ({
  ok: true,
  status: 200,
  data: flags,
  headers: {},
  config: { url: '/features/', method: 'get', headers: {} },
  ...changes,
})

/** What a platform under repair may say with the status of a success. */
const maintenance = answer({ data: { error: 'maintenance' } as never })

const broken = answer({ ok: false, status: 500, problem: 'SERVER_ERROR', data: { broken: true } })

const call = jest.fn(async () => answer())

const load = createLoader(() => ({
  call,
  store: (features: Flags) => FeatureActions.setFeatures({ features }),
}))

const start = async () => (await createStore({ readAll: async () => ({}), write: async () => {} })).store

// mockClear forgets the calls but not the queued answers, so a test has to use up what it queues.
beforeEach(() => {
  log.entries.length = 0
  call.mockClear()
})
// Ending the session clears the loader's timers and maps. It comes before the real timers return,
// so that fake timers are cleared by the clock that set them.
afterEach(() => {
  session.end()
  jest.useRealTimers()
})

test('the same answer from the cache changes nothing', async () => {
  const store = await start()
  expect(await store.dispatch(load())).toEqual({ result: flags })
  const held = store.getState()
  expect(held.features.items).toEqual(flags)
  call.mockResolvedValueOnce(answer({ status: 304 }))
  expect(await store.dispatch(load())).toEqual({ result: flags })
  // toBe asks for the very same object: setFeatures is dispatched for the 304 as well, yet must
  // leave the state untouched.
  expect(store.getState()).toBe(held)
})

test('what has failed is asked for again by itself, with growing pauses, until it has come', async () => {
  jest.useFakeTimers()
  const store = await start()
  for (const response of [broken, broken, broken]) call.mockResolvedValueOnce(response)
  expect(await store.dispatch(load())).toEqual({ error: { code: 'status: 500' } })
  const countAfter = async (time: number) => {
    await jest.advanceTimersByTimeAsync(time)
    return call.mock.calls.length
  }
  // The times add up from one failure to the next: the first pause is 2000 ms, so 1999 brings no
  // call and one more millisecond does. The second pause is 4000 and the third 8000.
  expect([await countAfter(1999), await countAfter(1)]).toEqual([1, 2])
  expect([await countAfter(3999), await countAfter(1)]).toEqual([2, 3])
  expect(store.getState().features.items).toEqual({})
  expect(await countAfter(8000)).toBe(4)
  expect(store.getState().features.items).toEqual(flags)
  expect(await countAfter(3_600_000)).toBe(4)
  // The client was told once.
  expect(log.entries.filter(({ name }) => name === 'message')).toHaveLength(1)
})

// The last column counts the reports. A repeat drops isAwaited, so in the second row only the
// pressed load speaks at once: two broken answers and the default success make three calls and one
// report.
test.each<[string, Parameters<typeof load>[1], ApiResponse<Flags>[], number]>([
  ['one lost answer is told to nobody', {}, [broken], 0],
  ['who has pressed for it hears of it at once, and not again', { isAwaited: true }, [broken, broken], 1],
])('%s', async (_, how, responses, reports) => {
  jest.useFakeTimers()
  const store = await start()
  for (const response of responses) call.mockResolvedValueOnce(response)
  await store.dispatch(load(undefined, how))
  const countReports = () => log.entries.filter(({ name }) => name === 'message').length
  expect(countReports()).toBe(reports)
  await jest.advanceTimersByTimeAsync(60_000)
  expect([call.mock.calls.length, countReports()]).toEqual([responses.length + 1, reports])
})

test('a silent look in place of a repeat doesn’t hush the next one', async () => {
  jest.useFakeTimers()
  const store = await start()
  for (const _ of [1, 2, 3]) call.mockResolvedValueOnce(broken)
  await store.dispatch(load())
  // With nothing under way, join starts a silent load and cancels the waiting repeat. Its failure
  // counts as the second but keeps the first load's way of telling, so the third failure is the
  // one reported.
  await store.dispatch(load.join())
  const countReports = () => log.entries.filter(({ name }) => name === 'message').length
  expect(countReports()).toBe(0)
  await jest.advanceTimersByTimeAsync(60_000)
  expect(countReports()).toBe(1)
})

test('two loads that fail side by side are no repeat of each other', async () => {
  const store = await start()
  for (const response of [broken, broken]) call.mockResolvedValueOnce(response)
  await Promise.all([store.dispatch(load()), store.dispatch(load())])
  expect(log.entries.filter(({ name }) => name === 'message')).toHaveLength(0)
})

test('no later try takes what the first has refused', async () => {
  jest.useFakeTimers()
  const store = await start()
  for (const _ of [1, 2, 3]) call.mockResolvedValueOnce(maintenance)
  expect((await store.dispatch(load())).error).toBeDefined()
  expect((await store.dispatch(load.join())).error).toBeDefined()
  // The second refusal, from join, set a pause of 4000 ms, after which the third call is refused
  // as well.
  await jest.advanceTimersByTimeAsync(4000)
  expect(call).toHaveBeenCalledTimes(3)
  expect(store.getState().features.items).toEqual({})
})

test('nothing is asked for again once its client has signed out', async () => {
  jest.useFakeTimers()
  const store = await start()
  call.mockResolvedValueOnce(broken)
  await store.dispatch(load())
  session.end()
  await jest.advanceTimersByTimeAsync(3_600_000)
  expect(call).toHaveBeenCalledTimes(1)
})

test('who needs what is on its way waits for that', async () => {
  const store = await start()
  // The first dispatch notes its promise before it returns, so join already finds it and shares
  // its outcome.
  const [first, second] = await Promise.all([store.dispatch(load()), store.dispatch(load.join())])
  expect(second).toBe(first)
  expect(call).toHaveBeenCalledTimes(1)
})

test('an answer for a client who has signed out meanwhile is dropped in silence', async () => {
  const store = await start()
  call.mockResolvedValueOnce(broken)
  // The array is built before the loop runs, so both loads have started when the session first
  // ends. One would have failed and the other succeeded; neither may leave a trace.
  for (const loading of [store.dispatch(load()), store.dispatch(load())]) {
    session.end()
    expect((await loading).error).toBeDefined()
  }
  expect(store.getState().features.items).toEqual({})
  expect(log.entries.filter(({ name }) => name !== 'breadcrumb')).toEqual([])
})

test('an answer that can’t be stored is reported, and the load has failed', async () => {
  const store = await start()
  // The null payload makes the dispatch throw inside the load, which has to come back as an error
  // and not as a rejected promise.
  const odd = createLoader(() => ({ call, store: () => FeatureActions.setFeatures(null as never) }))
  expect((await store.dispatch(odd())).error).toBeDefined()
  expect(log.entries.map(({ name }) => name)).toContain('exception')
})
