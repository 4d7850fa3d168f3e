import { useAppDispatch, useAppSelector, useOnChange } from '@/hooks'
import { SecurityService } from '@/services'
import { AppActions, isFullyAuthorized } from '@/store'

/** Demands a passcode of whoever signs in, and ends the lock. */
export const useScreenSecurity = () => {
  const dispatch = useAppDispatch()
  const isSignedIn = useAppSelector(isFullyAuthorized)
  useOnChange(isSignedIn, () => {
    if (isSignedIn) dispatch(AppActions.setPinSetup(true))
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
