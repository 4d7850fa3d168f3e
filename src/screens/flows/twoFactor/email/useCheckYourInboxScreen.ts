import { useAppSelector, useFlowReport, useOnFocus, useSetupEmailIO } from '@/hooks'
import { NotificationService } from '@/services'
import { getOwner } from '@/store'
import { useSinglePress } from '@/ui'

export const useCheckYourInboxScreen = () => {
  const report = useFlowReport('CheckYourInboxScreen')
  const { sendSetupEmailIO } = useSetupEmailIO()
  useOnFocus(sendSetupEmailIO)

  const resend = async () => {
    const { error } = await sendSetupEmailIO()
    if (!error) NotificationService.showSuccess('We have resent the email')
  }

  return {
    contact: useAppSelector(getOwner),
    handleCancel: () => report('cancel'),
    handleResend: useSinglePress(resend),
  }
}
