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
    // The scope can come back to a client who never signed out: one passcode stands, and it proves who they are.
    if (SecurityService.getPin()) dispatch(AppActions.lock())
    else if (isSignedIn) dispatch(AppActions.setPinSetup(true))
    // Should the app end in the next moment, nobody has to sign in again.
    StoreService.bridge?.flush()
  })

  const endLeftSetup = useEffectEvent(() => {
    if (isSetupLeft(getState())) logoutFor('Passcode set-up left')
  })
  const isAway = useAppSelector(getBackgroundStatus)
  // At the start too, before anything else could take a press for activity.
  useEffect(() => {
    if (!isAway) endLeftSetup()
  }, [isAway])

  /** The end of the result's display can come hours after the proof: a phone stops its timers in between. */
  const handlePinUnlock = (provenAt: number) => {
    if (!isRecent(provenAt)) return void dispatch(AppActions.lock())
    dispatch(AppActions.trackLastActivityTime())
    dispatch(AppActions.unlock())
  }
  const handlePinSetup = async (pin: string, provenAt: number) => {
    // On the disk before the app opens: else whoever ends it then is asked for another one.
    await SecurityService.setPin(pin)
    // Not kept, or the client has logged out: no entry would open the lock again.
    if (!SecurityService.getPin()) {
      if (getState().app.isSetupPin) NotificationService.showError(defaultErrorMessage)
      return
    }
    handlePinUnlock(provenAt)
    dispatch(AppActions.setPinSetup(false))
  }
  return { handlePinSetup, handlePinUnlock }
}
