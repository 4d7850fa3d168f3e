import { Alert } from '@/device'
import { useAppDispatch } from '@/hooks'
import { BiometricAuthService } from '@/services'
import { AppActions } from '@/store'

export const useBiometricSetup = () => {
  const dispatch = useAppDispatch()
  const answer = (isEnabled: boolean) => {
    dispatch(AppActions.setIsBiometricEnabled(isEnabled))
  }

  const handleUseBiometric = async () => {
    const result = await BiometricAuthService.authenticate()
    if (result.success) answer(true)
    else if (result.error === 'lockout')
      Alert.alert('Too many attempts!', 'Try later or go to Login settings to enable feature', undefined, {
        isFromLock: true,
      })
  }

  return {
    biometric: BiometricAuthService.getBiometric(),
    handleUseBiometric,
    handleSkip: () => answer(false),
  }
}
