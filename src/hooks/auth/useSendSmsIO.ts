import { useState } from 'react'
import type { ApiResponse } from '@/api'
import { defaultErrorMessage } from '@/api'
import { NotificationService } from '@/services'
import { useIO } from '../io/useIO'
import { getSmsError, unsent } from './smsError'

const limits = ['too_many_requests', 'resend_timeout']

/** Sends a code before the screen opens on which it is entered. */
export const useSendSmsIO = (apiAction: () => Promise<ApiResponse<unknown>>) => {
  const { isIO, runIO } = useIO()
  const [error, setError] = useState('')

  /**
   * Null once the code is on its way, else the limit that the client has reached. After any other failure `unsent`:
   * the next screen can send another code, and is the only way to the recovery phrase.
   */
  const sendSms = async () => {
    const { error: failure } = await runIO(apiAction, { getError: getSmsError, explainsRefusals: true })
    const limit = failure && limits.includes(failure.code) ? failure : undefined
    setError(limit?.message ?? '')
    if (!limit && failure?.message) NotificationService.showError(defaultErrorMessage)
    return failure ? (limit?.code ?? unsent) : null
  }

  return { isFetching: isIO, error, sendSms }
}
