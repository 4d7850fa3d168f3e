/*
 * Drives the confirmation of a phone by SMS code. useSmsConfirmation runs the sequence and gets
 * its parts as callbacks: sendSms sends, confirmPhoneCodeIO checks, and reload refreshes the data
 * before the success is reported as 'next'.
 */
import { useState } from 'react'
import {
  SmsConfirmationState,
  useAppStore,
  useBackBlocker,
  useContactIO,
  useFlowReport,
  usePhoneCodeIO,
  useSmsConfirmation,
  useTwoFactorReload,
} from '@/hooks'
import { getParameters } from '@/store'
import { usePhoneJourney } from './usePhoneJourney'

export const useSmsConfirmationScreen = () => {
  const { getState } = useAppStore()
  const report = useFlowReport('SmsConfirmationScreen')
  const { sendSms, isSetup2FA } = usePhoneJourney()
  // Read once, so that resending and checking keep to one number even when the flow's parameters
  // change.
  const [phone] = useState(() => getParameters(getState()).phone ?? '')
  const { confirmPhoneCodeIO } = usePhoneCodeIO({ phone, isSetup: isSetup2FA })
  const reloadTwoFactor = useTwoFactorReload()
  const { fetchContactsIO } = useContactIO()

  // The two-factor state is reloaded only in a set-up and comes first; the contacts are fetched in
  // both cases.
  const reload = async () => {
    if (isSetup2FA) await reloadTwoFactor()
    await fetchContactsIO()
  }

  const confirmation = useSmsConfirmation({
    apiAction: () => sendSms({ phone }),
    checkCode: confirmPhoneCodeIO,
    onPasswordConfirm: () => report('FAILED'),
    onBeforeSuccess: reload,
    onSuccess: () => report('next'),
  })

  // Whoever left during the check would be told that the phone is still to be confirmed.
  const canLeave = confirmation.state === SmsConfirmationState.INITIAL
  useBackBlocker(!canLeave)

  return {
    ...confirmation,
    phone,
    isSetup2FA,
    canLeave,
    handlePressOnHelp: () => report('details'),
    handleCancel: () => canLeave && report('cancel'),
  }
}
