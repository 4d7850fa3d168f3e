import { useEffect, useEffectEvent } from 'react'
import { Alert } from '@/device'
import { useAuthIO } from '@/hooks'
import { AnalyticService, NotificationService, SecurityService } from '@/services'
import { usePin } from './usePin'
import { usePinMatching } from './usePinMatching'

const maxAttempts = 10

const hasNoAttemptLeft = () => SecurityService.getAttemptsCount() >= maxAttempts

/** Judges the passcode, and counts the wrong ones across restarts. */
export const useEnterPin = ({ onPinSuccess }: { onPinSuccess: () => void }) => {
  const { logout } = useAuthIO()
  const { pin, setPinSymbol, removePinSymbol, resetValue } = usePin()

  const signOut = (reason: string) => {
    AnalyticService.trackEvent('logout', { bv_message: reason })
    return logout()
  }
  const refuse = () => {
    NotificationService.showError('Too many failed attempts')
    signOut('Too many failed attempts')
  }

  // The app was closed while it showed the last wrong one.
  const refuseAtOnce = useEffectEvent(() => {
    if (hasNoAttemptLeft()) refuse()
  })
  useEffect(() => refuseAtOnce(), [])

  const status = usePinMatching({
    pin,
    matchingValue: SecurityService.getPin(),
    // Stored before the result shows: closing the app meanwhile wins no further attempt.
    onVerdict: (isValid) => {
      SecurityService.setAttemptsCount(isValid ? 0 : SecurityService.getAttemptsCount() + 1)
    },
    onSuccessMatching: onPinSuccess,
    onInvalidMatching: () => {
      resetValue()
      if (hasNoAttemptLeft()) refuse()
    },
  })

  const handleLogout = () =>
    Alert.alert(
      'Are you sure you would like to log out?',
      undefined,
      [
        { text: 'Cancel', style: 'cancel' },
        { text: 'Log out', onPress: () => signOut('Forgot pin logout') },
      ],
      { isFromLock: true },
    )

  return { pin, status, setPinSymbol, removePinSymbol, handleLogout }
}
