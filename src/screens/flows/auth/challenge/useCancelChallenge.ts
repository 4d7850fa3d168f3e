import { useEffect } from 'react'
import { useAppSelector, useFlowReport } from '@/hooks'
import { AnalyticService, loginPage, reset } from '@/services'
import { isAuthorized } from '@/store'

type Screen =
  'CheckPushStatusScreen' | 'SmsConfirmationScreen' | 'EnterRecoveryCodeScreen' | 'AccessDeniedScreen'

/** The way out of the second step, for every screen that can be its first. */
export const useCancelChallenge = (screen: Screen) => {
  const report = useFlowReport(screen)

  // When the platform ends the session, the journey ends with it, and no button here would answer any more.
  const isSignedOut = !useAppSelector(isAuthorized)
  useEffect(() => {
    if (isSignedOut) reset([loginPage])
  }, [isSignedOut])

  return () => {
    AnalyticService.trackEvent('logout', {
      bv_message: screen === 'AccessDeniedScreen' ? '2FA Deny' : '2FA Cancel',
    })
    report('cancel')
  }
}
