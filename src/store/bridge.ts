import { AppActions } from './app/slice'
import { getScope } from './auth/selectors'
import { AuthActions } from './auth/slice'
import { getClient } from './client/selectors'
import { signOut } from './forgetting'
import { getCache, getDataLoadedStatus } from './network/selectors'
import { NetworkActions } from './network/slice'

/**
 * What the rooms above the store read from it and tell it, by way of `StoreService.bridge`:
 * `store.dispatch(bridge.setCache({ ... }))`, `bridge.getClient(store.getState())`.
 */
export const bridge = {
  getClient,
  getScope,
  getCache,
  getDataLoadedStatus,
  setCache: NetworkActions.setCache,
  setAPIVersionDeprecated: AppActions.setAPIVersionDeprecated,
  loginSuccess: AuthActions.loginSuccess,
  logout: AuthActions.logout,
  signOut,
}

export type StoreBridge = typeof bridge & {
  /** Writes to the disk at once what would otherwise be written a moment later. */
  flush: () => Promise<void>
}
