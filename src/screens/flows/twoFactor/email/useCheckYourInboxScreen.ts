import { useState } from 'react'
import { useAppSelector, useFlowReport, useOnFocus, useSetupEmailIO } from '@/hooks'
import { NotificationService } from '@/services'
import { getClient, getOwner } from '@/store'

export const useCheckYourInboxScreen = () => {
  const report = useFlowReport('CheckYourInboxScreen')
  const { sendSetupEmailIO } = useSetupEmailIO()
  // Unknown until the first answer. One e-mail that has left is enough.
  const [isSent, setSent] = useState<boolean>()

  const send = async () => {
    const { error } = await sendSetupEmailIO()
    setSent((wasSent) => wasSent || !error)
    return !error
  }
  useOnFocus(send)

  const resend = async () => {
    if (await send()) NotificationService.showSuccess('We have resent the email')
  }

  return {
    // Newcomers have no contact yet, and its list may not have come.
    email: useAppSelector((state) => getOwner(state)?.email || getClient(state).email),
    hasFailed: isSent === false,
    handleCancel: () => report('cancel'),
    handleResend: resend,
  }
}
