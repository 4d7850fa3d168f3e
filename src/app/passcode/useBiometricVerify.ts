import { useEffect, useEffectEvent, useState } from 'react'
import { Alert } from '@/device'
import { useAppSelector } from '@/hooks'
import { BiometricAuthService, wait } from '@/services'
import { getBackgroundStatus } from '@/store'
import { resultTime } from './usePinMatching'

/** Milliseconds after which the screen asks for a finger or a face by itself. */
const firstAttemptDelay = 250

/** Unlocks with a finger or a face, when the client has chosen so. */
export const useBiometricVerify = ({ onSuccess }: { onSuccess: (provenAt: number) => void }) => {
  const [isVerified, setIsVerified] = useState(false)
  const isEnabled = useAppSelector(({ app }) => app.isBiometricEnabled === true)
  const biometricType = isEnabled ? BiometricAuthService.getBiometric()?.type : undefined

  const handleTryBiometricVerify = async () => {
    if (!biometricType) return
    const result = await BiometricAuthService.authenticate({ fallbackLabel: 'Enter passcode' })
    if (result.success) {
      const provenAt = Date.now()
      setIsVerified(true)
      await wait(resultTime)
      setIsVerified(false)
      onSuccess(provenAt)
    } else if (result.error === 'lockout')
      Alert.alert('Too many attempts!', 'Try again in 30 seconds or enter code to sign in', undefined, {
        isFromLock: true,
      })
  }

  const tryFirst = useEffectEvent(() => {
    handleTryBiometricVerify()
  })
  const isInBackground = useAppSelector(getBackgroundStatus)
  useEffect(() => {
    // A phone shows no prompt in the background, and never answers one that was asked for there.
    if (isInBackground) return
    const timer = setTimeout(() => tryFirst(), firstAttemptDelay)
    return () => clearTimeout(timer)
  }, [isInBackground])

  return { isVerified, biometricType, handleTryBiometricVerify }
}
