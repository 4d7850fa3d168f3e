import { useEffect, useEffectEvent } from 'react'
import { defaultErrorMessage, TokenService } from '@/api'
import { useAppLock, useAppSelector, useAppStore, useNotificationIO, useSetupLinkIO } from '@/hooks'
import { NotificationService, navigate, onceSignedIn, session } from '@/services'
import { AuthActions, get2FASetupToken, hasLoggedIn, is2FASetupNeeded, NavigationActions } from '@/store'

/** Switches two-factor authentication on with the token of a set-up link, which is used once. */
export const useSetupLink = () => {
  const store = useAppStore()
  const { dispatch } = store
  const { setup2FAIO } = useSetupLinkIO()
  const { fetchPanelsIO } = useNotificationIO()
  const token = useAppSelector((state) => (hasLoggedIn(state) ? get2FASetupToken(state) : undefined))

  const finish = useEffectEvent(async () => {
    const current = get2FASetupToken(store.getState())
    if (!current) return
    dispatch(AuthActions.set2FASetupToken({}))
    const isSignedOut = session.watch()
    const { result: parameters, error } = await setup2FAIO(current)
    if (isSignedOut()) return
    if (error) return navigate('Main', 'DashboardScreen')
    // The platform let this client do nothing but the set-up: only a new token tells that it is done.
    if (is2FASetupNeeded(store.getState())) await TokenService.refresh()
    // One of the panels asks for the set-up. Reloaded now, since the client may leave the journey halfway.
    else fetchPanelsIO({ scope: 'CLIENT' })
    // The token couldn't be renewed. That is tried again at the next return to the app.
    if (is2FASetupNeeded(store.getState())) NotificationService.showError(defaultErrorMessage)
    onceSignedIn(() => {
      dispatch(NavigationActions.resetFlow())
      dispatch(NavigationActions.setFlow({ flowName: 'client-setup2FA-v3', parameters }))
    })
  })
  // The set-up waits for the passcode, since somebody else may have opened the link. Before there is one, a client who
  // is called away would be signed out, with this phone as the only way back in.
  const { isPinSetupNeeded, isPinUnlockNeeded } = useAppLock()
  const isPasscodeAsked = isPinSetupNeeded || isPinUnlockNeeded
  useEffect(() => {
    if (!isPasscodeAsked) finish()
  }, [token, isPasscodeAsked])
}
