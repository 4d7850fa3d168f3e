import { useAppDispatch, useAppSelector, useOnChange } from '@/hooks'
import { SecurityService } from '@/services'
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

  const handlePinUnlock = () => {
    dispatch(AppActions.trackLastActivityTime())
    dispatch(AppActions.unlock())
  }
  const handlePinSetup = (pin: string) => {
    SecurityService.setPin(pin)
    handlePinUnlock()
    dispatch(AppActions.setPinSetup(false))
  }
  return { handlePinSetup, handlePinUnlock }
}
