/*
 * Runs the phone form: it validates the number, asks for a code and turns the answer into a step
 * of the flow.
 */
import { useState } from 'react'
import { useCheckedForm } from '@/fields'
import { unsent, useBackBlocker, useConfirmPhoneIO, useFlowReport } from '@/hooks'
import { usePhoneJourney } from './usePhoneJourney'

export const useConfirmPhone = () => {
  const report = useFlowReport('ConfirmPhoneScreen')
  const { sendSms, isSetup2FA } = usePhoneJourney()
  const { isFetching, error, confirmPhone } = useConfirmPhoneIO(sendSms)
  const [isBlocked, setBlocked] = useState(false)
  const { control, handleSubmit } = useCheckedForm({ phone: '' })
  useBackBlocker()

  const send = async ({ phone }: { phone: string }) => {
    const refusal = await confirmPhone(phone)
    // No refusal and an unsent code both go on to 'next', told apart by isCodeUnsent. Of the
    // refusals that keep the client here, only 'too_many_requests' blocks the button.
    const isCodeUnsent = refusal === unsent
    if (!refusal || isCodeUnsent) report('next', { phone, isCodeUnsent })
    else if (refusal === 'need_password_confirmation') report('FAILED')
    else setBlocked(refusal === 'too_many_requests')
  }

  return {
    isSetup2FA,
    isFetching,
    isBlocked,
    error,
    control,
    // Takes no arguments, so the press event doesn't reach the form.
    handleSend: () => handleSubmit(send)(),
    handleCancel: () => report('cancel'),
  }
}
