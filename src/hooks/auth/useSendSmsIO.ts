import { useState } from 'react'
import type { ApiResponse } from '@/api'
import { useIO } from '../io/useIO'
import { getSmsError } from './smsError'

/** Sends a code before the screen opens on which it is entered. */
export const useSendSmsIO = (apiAction: () => Promise<ApiResponse<unknown>>) => {
  const { isIO, runIO } = useIO()
  const [error, setError] = useState('')

  /**
   * Gives the code of a refusal, else null. Without an answer the SMS may be on its way: the next screen can
   * send another.
   */
  const sendSms = async () => {
    const { error: failure } = await runIO(apiAction, { getError: getSmsError })
    const refusal = failure?.meta?.isUnanswered ? undefined : failure
    setError(refusal?.message ?? '')
    return refusal?.code ?? null
  }

  return { isFetching: isIO, error, sendSms }
}
