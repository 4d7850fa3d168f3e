import { underWay } from '@/api'
import { crash, keys, splash, tabs } from '@/device'
import { SecurityService, StoreService } from '@/services'
import type { AppStore } from '@/store'
import { AppActions, createStore, hasLoggedIn } from '@/store'
import { loadResources } from './useResourcesLoader'

export interface Started {
  store: AppStore
  /** Writes what the store has not yet written. */
  flush: () => Promise<void>
}

const prepareLock = ({ dispatch, getState }: AppStore) => {
  const hasPasscode = Boolean(SecurityService.getPin())
  // Locked before anything is drawn, so that nobody sees a stored account without the passcode.
  if (hasLoggedIn(getState()) || hasPasscode) dispatch(AppActions.lock())
  // The app may have ended before it noted that the passcode is set. Nobody may choose another one now.
  if (hasPasscode) dispatch(AppActions.setPinSetup(false))
  // The state was stored as the app went to the background, and still says that it is there.
  dispatch(AppActions.setBackground(false))
}

/** What the client has begun here is answered and stored before the app starts elsewhere. */
const finish = async () => {
  const { flush } = await start()
  await underWay.end()
  await Promise.all([flush(), SecurityService.untilWritten()])
}

const prepare = async (): Promise<Started> => {
  splash.keep().catch(crash.captureException)
  loadResources()
  await tabs.takeApp(finish).catch(crash.captureException)
  const [, { store, flush }] = await Promise.all([SecurityService.initialize(), createStore()])
  keys.watch()
  StoreService.setStore(store)
  prepareLock(store)
  return { store, flush }
}

let started: Promise<Started> | undefined

/** Reads the stored state and the secrets; once, however often it is asked. */
export const start = () => {
  started ??= prepare()
  return started
}
