import { useEffect } from 'react'
import {
  isSigningUp,
  startUnasked,
  useAppSelector,
  useAppStore,
  useAuthIO,
  useNotificationIO,
  useOnChange,
} from '@/hooks'
import { AnalyticService, navigationRenderDelay, session, wait, waitForReload } from '@/services'
import {
  AppActions,
  getClient,
  getPromoNotificationsAgreedAtLogin,
  is2FAEnabled,
  isAuthorized,
  isFullyAuthorized,
  isLogout,
  learn,
  NotificationActions,
} from '@/store'

/** What follows when a client signs in, is known, or must sign out. */
export const useAppAuthEvents = () => {
  const store = useAppStore()
  const { dispatch } = store
  const { logout } = useAuthIO()
  const { updateNotificationIO } = useNotificationIO()
  const isSignedIn = useAppSelector(isFullyAuthorized)
  const reference = useAppSelector((state) => getClient(state).reference)
  const isLogoutWanted = useAppSelector((state) => isLogout(state) && isAuthorized(state))

  const handleLogin = async () => {
    const isSignedOut = session.watch()
    AnalyticService.trackEvent('login')
    await wait(navigationRenderDelay)
    if (isSignedOut()) return
    if (getPromoNotificationsAgreedAtLogin(store.getState())) {
      dispatch(NotificationActions.setPromoNotificationsAgreedAtLogin(false))
      // Sent before the refresh loads the settings. The client's data don't wait for it for long.
      await waitForReload(updateNotificationIO({ type: 'PROMO', enabled: true }))
    }
    if (!isSignedOut()) dispatch(AppActions.refresh({ isForced: true }))
  }

  useOnChange(isSignedIn, () => {
    if (isSignedIn) handleLogin()
  })

  const askFirstQuestions = async () => {
    const isSignedOut = session.watch()
    // Only the question about a recovery phrase needs the second factors. The one about pushes does without them.
    if (is2FAEnabled(getClient(store.getState()))) await waitForReload(dispatch(learn(['authFactors'])))
    if (!isSignedOut()) dispatch(startUnasked({ flowName: 'client-after-login' }))
  }

  useOnChange(`${isSignedIn} ${reference}`, () => {
    // A sign-up starts a journey of its own.
    if (isSignedIn && reference && !isSigningUp()) askFirstQuestions()
  })

  useEffect(() => {
    if (isLogoutWanted) logout()
  }, [isLogoutWanted])
}
