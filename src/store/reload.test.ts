import { storage } from '@/device'
import { StoreService } from '@/services'
import type { StartedApp } from '@/testing'
import { setUpApp } from '@/testing'
import { createStore } from './createStore'
import { fetchOptionsIO } from './dictionary/loaders'
import { fetchFeaturesIO } from './features/loaders'
import { fetchSecuritiesIO } from './securities/loaders'
import type { RootState } from './types'

const app = setUpApp()

/** A start of the app with what the last run has stored. */
const restart = async () => {
  const started = await createStore()
  StoreService.setStore(started.store)
  return started
}

beforeAll(() => app.logIn())

test.each<[string, () => Parameters<StartedApp['store']['dispatch']>[0], (state: RootState) => unknown]>([
  ['securities/items', fetchSecuritiesIO, (state) => state.securities.items],
  ['dictionary/options', fetchOptionsIO, (state) => state.dictionary.options],
  ['features/items', fetchFeaturesIO, (state) => state.features.items],
])(
  '%s: unchanged, it is kept as it is; damaged, it is back after the next load',
  async (row, load, select) => {
    const first = await restart()
    await first.store.dispatch(load())
    const loaded = select(first.store.getState())
    expect(Object.keys(loaded as object)).not.toHaveLength(0)
    await first.flush()

    const { store } = await restart()
    const restored = store.getState()
    await store.dispatch(load())
    expect(store.getState()).toBe(restored)

    await storage.write({ [row]: '{"damaged' })
    const mended = await restart()
    expect(select(mended.store.getState())).not.toEqual(loaded)
    await mended.store.dispatch(load())
    expect(select(mended.store.getState())).toEqual(loaded)
  },
)
