/*
 * Checks when a batch counts as ended, with loads that a test ends by hand; the sign of it is the
 * time that the store notes for the key.
 */
import { act, renderHook } from '@testing-library/react-native'
import { StoreService } from '@/services'
import { createStore, getLastFetchedAt, signOut } from '@/store'
import { withStore } from '@/testing'
import { useBatch } from './useBatch'

const key = 'data'

/** A load that ends when told to. */
const hold = () => {
  let end = () => {}
  const load = new Promise<void>((_, reject) => {
    // Rejected on purpose: a failed load has to end a batch too.
    end = () => reject(new Error('Failed'))
  })
  return { load, end: () => act(async () => end()) }
}

const draw = async () => {
  const { store } = await createStore()
  StoreService.setStore(store)
  store.dispatch(signOut())
  const { result } = renderHook(() => useBatch(key), { wrapper: withStore(store) })
  const run = () => {
    const { load, end } = hold()
    // `void` keeps `act` from waiting for a batch that is still held open.
    act(() => void result.current.runBatch(() => [load]))
    return end
  }
  return { run, hasEnded: () => getLastFetchedAt(store.getState(), key) !== undefined }
}

test.each([
  ['first', 0, false],
  ['last', 1, true],
])(
  'of two runs that overlap, the newer one ends the batch: the newer one ends %s',
  async (_, first, ended) => {
    const { run, hasEnded } = await draw()
    const ends = [run(), run()]
    // Ending run 1 leaves the batch open, since run 2 is the newest; ending run 2 first closes it
    // at once.
    await ends[first]!()
    expect(hasEnded()).toBe(ended)
    await ends[1 - first]!()
    expect(hasEnded()).toBe(true)
  },
)

test('a batch of a client who has signed out ends nothing', async () => {
  const { run, hasEnded } = await draw()
  const end = run()
  act(() => StoreService.reset())
  // This is still the newest run, so it is the sign-out that keeps it from ending the batch.
  await end()
  expect(hasEnded()).toBe(false)
})
