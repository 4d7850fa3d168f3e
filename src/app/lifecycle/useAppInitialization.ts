import { api, authApi } from '@/api'
import { crash, deviceInfo } from '@/device'
import { initClientAnalytics, logoutFor, useAppStore } from '@/hooks'
import { AnalyticService, CustomerIOService, SecurityService, StoreService } from '@/services'
import type { AppStore } from '@/store'
import { AppActions, getClient, hasLoggedIn, isAuthorized, NavigationActions } from '@/store'

const identify = (store: AppStore) => {
  const state = store.getState()
  const { id, reference, email } = getClient(state)
  crash.setTag('appVersion', deviceInfo.build.version)
  if (isAuthorized(state) && id !== null) {
    crash.setUser({ reference: reference ?? '', id: String(id) })
    initClientAnalytics(id)
    if (email) CustomerIOService.identify(email)
  }
  crash.addBreadcrumb({ category: 'auth', message: 'Cold Start' })
}

const applyDevelopersAddress = ({ dispatch, getState }: AppStore) => {
  if (deviceInfo.build.environment === 'release') return
  const { baseURL } = getState().app
  if (baseURL) {
    authApi.setBaseURL(baseURL)
    api.setBaseURL(baseURL)
  }
  dispatch(AppActions.setUpdateTime({}))
}

/** Why the stored state can't be trusted. */
const getLogoutReason = ({ getState }: AppStore) => {
  const state = getState()
  if (!isAuthorized(state)) return
  if (!SecurityService.hasAccessToken()) return 'Authorized state without SecureStore'
  if (hasLoggedIn(state) && !state.app.isSetupPin && !SecurityService.getPin())
    return 'Authorized state with empty pin'
}

/**
 * Deletes what is left of a client whose sign-in ended without a sign-out, because a stored record was damaged. The
 * next client must find nothing of it.
 */
const forgetLastClient = ({ getState }: AppStore) => {
  const state = getState()
  const hasSecret = SecurityService.hasAccessToken() || SecurityService.getPin()
  if (isAuthorized(state) || (!hasSecret && getClient(state).id === null)) return
  StoreService.reset()
  SecurityService.reset()
}

export const useAppInitialization = () => {
  const store = useAppStore()

  /** Whether what was stored fits together; if not, the client has been signed out. */
  const initialize = () => {
    // Reset before anything is awaited, since a link that started the app may begin a journey meanwhile.
    store.dispatch(NavigationActions.resetFlow())
    identify(store)
    applyDevelopersAddress(store)

    forgetLastClient(store)
    const reason = getLogoutReason(store)
    if (reason) logoutFor(reason)
    // The lock was set before the first drawing. It ends here only if nobody is signed in and there is no passcode: a
    // client who comes back in later must enter theirs first.
    const isNobodyIn = !hasLoggedIn(store.getState()) && !SecurityService.getPin()
    if (isNobodyIn) store.dispatch(AppActions.unlock())
    AnalyticService.trackEvent('initialization', { bv_state: !reason })
    return !reason
  }

  return { initialize }
}
