/*
 * Runs the command that a link's path names, with the link's query as its arguments. The exported
 * function looks up the store and the command; the command then changes the state by dispatching
 * to that store, and its caller doesn't wait for it.
 */
import { TokenService } from '@/api'
import { deviceInfo, parseLink } from '@/device'
import { logout } from '@/hooks'
import { navigationRenderDelay, SecurityService, StoreService, wait } from '@/services'
import type { AppStore } from '@/store'
import { AppActions, FeatureActions, fetchFeaturesIO, getLocalFeatures, HintActions } from '@/store'
import type { Query } from './handleLinks'

const startAfresh = async ({ dispatch }: AppStore) => {
  await logout()
  dispatch(AppActions.refresh({ isForced: true }))
}

const signIn = async (store: AppStore, { login = '', password = '', pin = '' }: Query) => {
  const { dispatch } = store
  startAfresh(store)
  dispatch(HintActions.setHints({ hints: { dashboard: true, edit_weights: true } }))
  const scope = await TokenService.login(login, password)
  // Without a scope, or with the second factor still due, the client isn't in, so no passcode is
  // stored and the lock is left alone.
  if (!scope || scope === '2fa_needed') return
  // The app asks for a new passcode as soon as it sees the client signed in.
  await wait(navigationRenderDelay)
  SecurityService.setPin(pin)
  dispatch(AppActions.setPinSetup(false))
  dispatch(AppActions.unlock())
  dispatch(fetchFeaturesIO())
}

const switchOn = ({ dispatch, getState }: AppStore, { feature }: Query) => {
  // Adds one flag to those already set. The value is fixed to true, so a link can't switch a flag
  // off.
  if (feature)
    dispatch(
      FeatureActions.setLocalFeatures({ features: { ...getLocalFeatures(getState()), [feature]: true } }),
    )
}

const commands = new Map<string, (store: AppStore, query: Query) => void>([
  ['e2e_reset', startAfresh],
  ['e2e_authorize', signIn],
  ['feature', switchOn],
])

/** Links with which automated tests prepare the app. A released build knows none of them. */
export const handleHelperDeepLink = (link: string) => {
  const store = StoreService.getStore()
  if (deviceInfo.build.environment === 'release' || !store) return
  const { path = '', query = {} } = parseLink(link) ?? {}
  // `/feature` and `/feature/` both become `feature`. The host isn't looked at, and a link that
  // has no path or can't be parsed gives an empty name, which fits no command.
  commands.get(path.replaceAll('/', ''))?.(store, query)
}
