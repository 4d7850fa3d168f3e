import { useEffect, useEffectEvent } from 'react'
import { defaultErrorMessage, TokenService } from '@/api'
import { useAppLock, useAppSelector, useAppStore, useNotificationIO, useSetupLinkIO } from '@/hooks'
import { afterNavigation, NotificationService, navigate, navigationRef, session } from '@/services'
import {
  AuthActions,
  get2FASetupToken,
  is2FASetupNeeded,
  isFullyAuthorized,
  NavigationActions,
} from '@/store'

/** A journey needs the stacks of a signed-in client, which are drawn only after the new scope is known. */
const onceSignedIn = (act: () => void) => {
  const isSignedIn = navigationRef.getRootState()?.routes.some(({ name }) => name === 'Main')
  if (isSignedIn) act()
  else afterNavigation(() => onceSignedIn(act))
}

/** Switches two-factor authentication on with the token of a set-up link, which is used once. */
export const useSetupLink = () => {
  const store = useAppStore()
  const { dispatch } = store
  const { setup2FAIO } = useSetupLinkIO()
  const { fetchPanelsIO } = useNotificationIO()
  const token = useAppSelector((state) =>
    isFullyAuthorized(state) || is2FASetupNeeded(state) ? get2FASetupToken(state) : undefined,
  )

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
      if (isSignedOut()) return
      dispatch(NavigationActions.resetFlow())
      dispatch(NavigationActions.setFlow({ flowName: 'client-setup2FA-v3', parameters }))
    })
  })
  // The set-up waits until the passcode has been entered, since somebody else may have opened the link.
  const { isPinUnlockNeeded } = useAppLock()
  useEffect(() => {
    if (!isPinUnlockNeeded) finish()
  }, [token, isPinUnlockNeeded])
}
