import { useState } from 'react'
import { NotificationService } from '@/services'
import { getSmsError, unsent } from '../auth/smsError'
import type { SmsAction } from '../client/useSmsSend'
import { useIO } from '../io/useIO'

/** The refusals that the screen handles; it gets every other one as "invalid". */
const known = ['need_password_confirmation', 'too_many_requests', 'already_used', 'resend_timeout']

/** Sends a code to a phone number that the client has typed. */
export const useConfirmPhoneIO = (apiAction: SmsAction) => {
  const { isIO, runIO } = useIO()
  const [error, setError] = useState('')

  /**
   * Null once the code is on its way, else what stands against it. Without an answer `unsent`: the next
   * screen can send another.
   */
  const confirmPhone = async (phone: string) => {
    setError('')
    const { error: refusal } = await runIO(() => apiAction({ phone }), {
      getError: getSmsError,
      explainsRefusals: true,
    })
    if (!refusal) return null
    if (refusal.meta?.isUnanswered) return unsent
    const { code, message = '' } = refusal
    if (code === 'need_password_confirmation') NotificationService.showError(message)
    else setError(message)
    return known.includes(code) ? code : 'invalid'
  }

  return { isFetching: isIO, error, confirmPhone }
}
