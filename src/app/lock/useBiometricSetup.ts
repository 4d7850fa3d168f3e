/*
 * Runs the phone's biometric check and stores the client's decision. Success stores true and
 * skipping stores false.
 */
import { Alert } from '@/device'
import { useAppDispatch } from '@/hooks'
import { BiometricAuthService } from '@/services'
import { AppActions } from '@/store'

export const useBiometricSetup = () => {
  const dispatch = useAppDispatch()
  const biometric = BiometricAuthService.getBiometric()
  const answer = (isEnabled: boolean) => {
    dispatch(AppActions.setIsBiometricEnabled(isEnabled))
  }

  const handleUseBiometric = async () => {
    // A failed check stores nothing, so the question stays open. Lockout and an unavailable sensor
    // are explained in an alert; other errors, such as the client's own cancelling, pass silently.
    const result = await BiometricAuthService.authenticate()
    if (result.success) answer(true)
    else if (result.error === 'lockout')
      Alert.alert('Too many attempts!', 'Try later or go to Login settings to enable feature', undefined, {
        isFromLock: true,
      })
    // An iPhone answers so to whoever has refused the app their face, and never asks again.
    else if (result.error === 'not_available')
      Alert.alert(
        `${biometric?.label ?? 'This'} is turned off`,
        'Turn it on in the settings of your phone, or press “Skip”',
        undefined,
        { isFromLock: true },
      )
  }

  return {
    biometric,
    handleUseBiometric,
    handleSkip: () => answer(false),
  }
}
