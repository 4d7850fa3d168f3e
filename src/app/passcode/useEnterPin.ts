import { useEffect, useEffectEvent } from 'react'
import { useAfterAbsence } from '@/hooks'
import { NotificationService, SecurityService } from '@/services'
import { usePin } from './usePin'
import { usePinMatching } from './usePinMatching'

const maxAttempts = 10

interface EnterPin {
  onPinSuccess: (provenAt: number) => void
  onLogOut: (reason: string) => void
}

const hasNoAttemptLeft = () => SecurityService.getAttemptsCount() >= maxAttempts

/** Judges the passcode, and counts the wrong ones across restarts. */
export const useEnterPin = ({ onPinSuccess, onLogOut }: EnterPin) => {
  const { pin, setPinSymbol, removePinSymbol, resetValue } = usePin()
  useAfterAbsence(resetValue)

  const refuse = () => {
    NotificationService.showError('Too many failed attempts')
    onLogOut('Too many failed attempts')
  }

  // The app may have been closed while it showed the last attempt allowed.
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
    onSuccessMatching: (provenAt) => {
      resetValue()
      onPinSuccess(provenAt)
    },
    onInvalidMatching: () => {
      resetValue()
      if (hasNoAttemptLeft()) refuse()
    },
  })

  return { pin, status, setPinSymbol, removePinSymbol }
}
