import type { Reducer } from '@reduxjs/toolkit'
import { combineReducers, configureStore } from '@reduxjs/toolkit'
import type { KeyValueStorage } from '@/device'
import { crash, storage as deviceStorage } from '@/device'
import { StoreService } from '@/services'
import { bridge } from './bridge'
import { forgetting } from './forgetting'
import { persist } from './persistence'
import { restore } from './persistenceRestore'
import { reducers } from './reducers'
import type { AppStore, RootState } from './types'

const createRootReducer = () => forgetting(combineReducers(reducers) as unknown as Reducer<RootState>)

const initStore = (reducer: Reducer<RootState>, preloadedState: RootState): AppStore =>
  configureStore({
    reducer,
    preloadedState,
    // Both checks walk through megabytes after every action.
    middleware: (getDefault) => getDefault({ serializableCheck: false, immutableCheck: false }),
  })

/** Nothing when the disk can't be read. */
const readRows = async (storage: KeyValueStorage) => {
  try {
    // Tried twice, since rows that couldn't be read are deleted by the first write.
    return await storage.readAll().catch(() => storage.readAll())
  } catch (error) {
    crash.captureException(error)
  }
}

/**
 * Makes the store from what was stored, or without it if that can't be used. Called once, before anything is drawn.
 * `flush` writes at once what still waits to be written.
 */
export const createStore = async (storage: KeyValueStorage = deviceStorage) => {
  const reading = readRows(storage)
  // The slices' code loads while the disk works.
  const rootReducer = createRootReducer()
  const initial = rootReducer(undefined, { type: 'start' })
  const texts = await reading
  const { state, disk } = restore(initial, texts ?? {})
  const store = initStore(rootReducer, state)
  const { flush } = persist(store, storage, texts && disk)
  StoreService.link({ ...bridge, flush })
  return { store, flush }
}
