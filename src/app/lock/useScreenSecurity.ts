import { useEffect, useEffectEvent } from 'react'
import { defaultErrorMessage } from '@/api'
import { logoutFor, useAppSelector, useAppStore, useOnChange } from '@/hooks'
import { isRecent, NotificationService, SecurityService, StoreService } from '@/services'
import type { RootState } from '@/store'
import { AppActions, getBackgroundStatus, is2FASetupNeeded, isFullyAuthorized, isLockDue } from '@/store'

/** Milliseconds that a client may need on the web site, where a required second factor is set up. */
const webSetupTime = 30 * 60_000

/** Whether a client without a passcode has been away for too long: only the password can tell who has come back. */
const isSetupLeft = (state: RootState) => {
  const { isSetupPin, lastActivityTime = Date.now() } = state.app
  if (!is2FASetupNeeded(state)) return isSetupPin && isLockDue(state)
  return !SecurityService.getPin() && !isRecent(lastActivityTime, webSetupTime)
}

/** Demands a new passcode of whoever signs in, and ends the lock. */
export const useScreenSecurity = () => {
  const { dispatch, getState } = useAppStore()
  const isSignedIn = useAppSelector(isFullyAuthorized)
  useOnChange(isSignedIn, () => {
    // A client who never signed out can become fully signed in again. The passcode that they have must then be
    // entered.
    if (SecurityService.getPin()) dispatch(AppActions.lock())
    else if (isSignedIn) dispatch(AppActions.setPinSetup(true))
    // Written to the disk at once: if the app ended now, the client would have to sign in again.
    StoreService.bridge?.flush()
  })

  const endLeftSetup = useEffectEvent(() => {
    if (isSetupLeft(getState())) logoutFor('Passcode set-up left')
  })
  const isAway = useAppSelector(getBackgroundStatus)
  // Also runs at the start, before a press can count as activity.
  useEffect(() => {
    if (!isAway) endLeftSetup()
  }, [isAway])

  /**
   * Called when the result has been shown. A phone stops timers while the app is away, so that can be hours after the
   * passcode was entered: the app then stays locked.
   */
  const handlePinUnlock = (provenAt: number) => {
    if (!isRecent(provenAt)) return void dispatch(AppActions.lock())
    dispatch(AppActions.trackLastActivityTime())
    dispatch(AppActions.unlock())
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
  }
  return { handlePinSetup, handlePinUnlock }
}
