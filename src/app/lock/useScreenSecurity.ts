import { useEffect, useEffectEvent, useRef } from 'react'
import { defaultErrorMessage, TokenService } from '@/api'
import { logoutFor, useAppSelector, useAppStore, useOnChange } from '@/hooks'
import {
  isRecent,
  NotificationService,
  onceSignedIn,
  SecurityService,
  StoreService,
  session,
} from '@/services'
import {
  AppActions,
  getBackgroundStatus,
  getCurrentFlow,
  getLastRefreshTime,
  hasLoggedIn,
  isLockDue,
  NavigationActions,
} from '@/store'

/** Demands a new passcode of whoever signs in, and ends the lock. */
export const useScreenSecurity = () => {
  const { dispatch, getState } = useAppStore()
  const isIn = useAppSelector(hasLoggedIn)
  /** The new passcode is chosen on the way to a logout. */
  const isLoggingOut = useRef(false)
  // The passcode comes first of all. A second factor that is set up before it would shut out a client who is called
  // away, or let in whoever finds the phone.
  useOnChange(isIn, () => {
    isLoggingOut.current = false
    // A client who never signed out can come back in. The passcode that they have must then be entered.
    if (SecurityService.getPin()) dispatch(AppActions.lock())
    else if (isIn) dispatch(AppActions.setPinSetup(true))
    // Written to the disk at once: if the app ended now, the client would have to sign in again.
    StoreService.bridge?.flush()
  })

  /** Only the password can tell who has come back to a passcode that was left half chosen. */
  const endLeftSetup = useEffectEvent(() => {
    const state = getState()
    if (!state.app.isSetupPin || !isLockDue(state)) return
    isLoggingOut.current = false
    if (!SecurityService.getPin()) return void logoutFor('Passcode set-up left')
    // One that was to be replaced still stands.
    dispatch(AppActions.lock())
    dispatch(AppActions.setPinSetup(false))
  })
  const isAway = useAppSelector(getBackgroundStatus)
  // Also runs at the start, before a press can count as activity.
  useEffect(() => {
    if (!isAway) endLeftSetup()
  }, [isAway])

  /**
   * An app that has stayed in front has loaded nothing meanwhile. After a start or a return it does so by itself, once
   * its token is valid: this waits for the same, and so asks for nothing twice.
   */
  const loadNews = async () => {
    if (isRecent(getLastRefreshTime(getState()) ?? 0)) return
    const isSignedOut = session.watch()
    await TokenService.refresh()
    if (!isSignedOut()) dispatch(AppActions.refresh({ isForced: false }))
  }

  /**
   * Called when the result has been shown. A phone stops timers while the app is away, so that can be hours after the
   * passcode was entered: the app then stays locked.
   */
  const handlePinUnlock = (provenAt: number) => {
    if (!isRecent(provenAt)) return void dispatch(AppActions.lock())
    dispatch(AppActions.trackLastActivityTime())
    dispatch(AppActions.unlock())
    loadNews()
  }
  const handlePinSetup = async (pin: string, provenAt: number) => {
    // Stored before the app opens. If the app ended earlier, the client would have to choose another passcode.
    await SecurityService.setPin(pin)
    // Without a stored passcode, because that has failed or the client has logged out, no entry would ever open the
    // lock.
    if (!SecurityService.getPin()) {
      if (getState().app.isSetupPin) NotificationService.showError(defaultErrorMessage)
      return
    }
    handlePinUnlock(provenAt)
    dispatch(AppActions.setPinSetup(false))
    const isNext = isLoggingOut.current && isRecent(provenAt)
    isLoggingOut.current = false
    // Not before: whoever leaves the passcode half chosen has given up the logout too.
    if (isNext)
      onceSignedIn(() => {
        // The lock may have come in the middle of that journey.
        if (getCurrentFlow(getState()) !== 'client-logout2FA')
          dispatch(NavigationActions.setFlow({ flowName: 'client-logout2FA' }))
      })
  }

  /**
   * In place of a logout that could shut the client out for good: the password lets them choose another passcode, and
   * then another way to sign in.
   */
  const handlePassword = (provenAt: number) => {
    if (!isRecent(provenAt)) return
    SecurityService.setAttemptsCount(0)
    isLoggingOut.current = true
    dispatch(AppActions.setPinSetup(true))
    handlePinUnlock(provenAt)
  }
  return { handlePinSetup, handlePinUnlock, handlePassword }
}
