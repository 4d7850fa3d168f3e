import { useAppDispatch, useAppSelector, useOnChange } from '@/hooks'
import { isRecent, SecurityService } from '@/services'
import { AppActions, isFullyAuthorized } from '@/store'

/** Demands a new passcode of whoever signs in, and ends the lock. */
export const useScreenSecurity = () => {
  const dispatch = useAppDispatch()
  const isSignedIn = useAppSelector(isFullyAuthorized)
  useOnChange(isSignedIn, () => {
    // The scope can come back to a client who never signed out: one passcode stands, and it proves who they are.
    if (SecurityService.getPin()) dispatch(AppActions.lock())
    else if (isSignedIn) dispatch(AppActions.setPinSetup(true))
  })

  /** The end of the result's display can come hours after the proof: a phone stops its timers in between. */
  const handlePinUnlock = (provenAt: number) => {
    if (!isRecent(provenAt)) return void dispatch(AppActions.lock())
    dispatch(AppActions.trackLastActivityTime())
    dispatch(AppActions.unlock())
  }
  const handlePinSetup = (pin: string, provenAt: number) => {
    SecurityService.setPin(pin)
    handlePinUnlock(provenAt)
    dispatch(AppActions.setPinSetup(false))
  }
  return { handlePinSetup, handlePinUnlock }
}
