import { Alert, browser, caches, crash, keptPhotos } from '@/device'
import type { AppStore, StoreBridge } from '@/store'
import { session } from './session'

/** Lends the store to code outside the screen tree. */
export class StoreService {
  private static store: AppStore | undefined
  private static handedOver: StoreBridge | undefined

  static setStore(store: AppStore) {
    StoreService.store = store
  }

  static getStore() {
    return StoreService.store
  }

  /** Called by the store, which hands over the selectors and actions that rooms above it need. */
  static link(bridge: StoreBridge) {
    StoreService.handedOver = bridge
  }

  /** The store's selectors and actions, for rooms that may not import it; absent until the store has been made. */
  static get bridge() {
    return StoreService.handedOver
  }

  /** Ends the client's session: nothing of that client stays, and late answers are dropped. */
  static reset() {
    session.end()
    Alert.withdrawAll()
    browser.close()
    for (const files of [keptPhotos, caches]) files.clear().catch(crash.captureException)
    const { store, bridge } = StoreService
    if (!store || !bridge) return
    store.dispatch(bridge.signOut())
    bridge.flush()
  }
}
