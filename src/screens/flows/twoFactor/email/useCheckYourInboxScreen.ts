import { useState } from 'react'
import { useAppSelector, useFlowReport, useOnFocus, useSetupEmailIO } from '@/hooks'
import { NotificationService } from '@/services'
import { getClient, getOwner } from '@/store'

export const useCheckYourInboxScreen = () => {
  const report = useFlowReport('CheckYourInboxScreen')
  const { sendSetupEmailIO } = useSetupEmailIO()
  // Undefined until the first answer. Once an e-mail has been sent, a failed repeat doesn't count.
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
    // A new client has no contact yet, and the contacts may not be loaded.
    email: useAppSelector((state) => getOwner(state)?.email || getClient(state).email),
    hasFailed: isSent === false,
    handleCancel: () => report('cancel'),
    handleResend: resend,
  }
}
