/*
 * Joins the shared code entry to the login: its confirm and resend calls become form props, and
 * the journey's report handles the other factor.
 */
import { SmsConfirmationState, useAppSelector, useFlowReport, useSmsConfirmation, useSmsSend } from '@/hooks'
import { get2FAPhone, getParameters } from '@/store'
import { useCancelChallenge } from '../useCancelChallenge'
import { useCanGoBack } from '../useCanGoBack'

export const useSmsConfirmationScreen = () => {
  const report = useFlowReport('SmsConfirmationScreen')
  const handleCancel = useCancelChallenge('SmsConfirmationScreen')
  const canGoBack = useCanGoBack()
  // The details may come after the journey has begun.
  const phone = useAppSelector((state) => getParameters(state).phone || get2FAPhone(state))
  const { action } = useSmsSend('auth')
  const { confirmCode, sendCode, ...entry } = useSmsConfirmation({ apiAction: action })

  // The back button needs a screen below and an entry still in its INITIAL state, so it goes once
  // the entry moves on.
  return {
    form: { ...entry, phone, onConfirm: confirmCode, onResend: sendCode },
    hasBackButton: canGoBack && entry.state === SmsConfirmationState.INITIAL,
    handleCancel,
    handlePressOtherFactor: () => report('next'),
  }
}
