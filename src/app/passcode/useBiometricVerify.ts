import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { Platform } from 'react-native'
import { Alert } from '@/device'
import { useAppSelector } from '@/hooks'
import { BiometricAuthService, isRecent, wait } from '@/services'
import { getBackgroundStatus } from '@/store'
import { resultTime } from './usePinMatching'

/** Milliseconds after which the screen asks for a finger or a face by itself. */
const firstAttemptDelay = 250
/** Milliseconds within which the prompt itself sends the app to the background, on Android phones where it does. */
const promptTime = 2000

/** Unlocks with a finger or a face, when the client has chosen so. */
export const useBiometricVerify = ({ onSuccess }: { onSuccess: (provenAt: number) => void }) => {
  const [isVerified, setIsVerified] = useState(false)
  const isEnabled = useAppSelector(({ app }) => app.isBiometricEnabled === true)
  const biometricType = isEnabled ? BiometricAuthService.getBiometric()?.type : undefined

  const absences = useRef(0)
  /** When a prompt was last asked for, and when the app was last left, in ms since the epoch. */
  const times = useRef({ asked: 0, left: 0 })
  const attempt = async () => {
    const askedAt = Date.now()
    times.current.asked = askedAt
    const { current } = absences
    const result = await BiometricAuthService.authenticate({ fallbackLabel: 'Enter passcode' })
    if (result.success) {
      // The phone may tell of it only when somebody comes back, hours after the client's finger.
      const provenAt = current === absences.current ? Date.now() : askedAt
      setIsVerified(true)
      await wait(resultTime)
      setIsVerified(false)
      onSuccess(provenAt)
    } else if (result.error === 'lockout')
      Alert.alert('Too many attempts!', 'Try again in 30 seconds or enter code to sign in', undefined, {
        isFromLock: true,
      })
  }

  const lastAttempt = useRef<Promise<void>>(undefined)
  const handleTryBiometricVerify = async () => {
    if (!biometricType) return
    lastAttempt.current = attempt()
    await lastAttempt.current
  }

  const tryFirst = useEffectEvent(() => {
    handleTryBiometricVerify()
  })
  const isInBackground = useAppSelector(getBackgroundStatus)
  useEffect(() => {
    // A phone shows no prompt in the background, and never answers one that was asked for there.
    if (isInBackground) return
    let timer: ReturnType<typeof setTimeout> | undefined
    let isLeft = false
    const begin = () => {
      const { asked, left } = times.current
      // Whoever has just closed such a prompt would get another one each time, and never come to type the passcode.
      const isBackFromPrompt = Platform.OS === 'android' && left - asked < promptTime && isRecent(left)
      if (!isLeft && !isBackFromPrompt) timer = setTimeout(() => tryFirst(), firstAttemptDelay)
    }
    // The phone closes the prompt when the client leaves. Android may tell of that only after their return, and refuses
    // to open another one until then.
    Promise.resolve(lastAttempt.current).then(begin, begin)
    return () => {
      isLeft = true
      absences.current += 1
      times.current.left = Date.now()
      clearTimeout(timer)
    }
  }, [isInBackground])

  return { isVerified, biometricType, handleTryBiometricVerify }
}
