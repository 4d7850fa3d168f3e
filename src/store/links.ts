import { AppActions } from './app'
import { AuthActions, getScope } from './auth'
import { getClient } from './client'
import { signOut } from './forgetting'
import { getCache, NetworkActions } from './network'

/**
 * What the rooms above the store read from it and tell it, by way of `StoreService.links`:
 * `store.dispatch(links.setCache({ ... }))`, `links.getClient(store.getState())`.
 */
export const links = {
  getClient,
  getScope,
  getCache,
  setCache: NetworkActions.setCache,
  setAPIVersionDeprecated: AppActions.setAPIVersionDeprecated,
  loginSuccess: AuthActions.loginSuccess,
  logout: AuthActions.logout,
  signOut,
}

export type StoreLinks = typeof links & {
  /** Writes to the disk at once what else waits for a moment. */
  flush: () => Promise<void>
}
