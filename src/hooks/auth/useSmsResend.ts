import { useState } from 'react'
import type { ApiResponse } from '@/api'
import { checkIOResponse, getAPIError } from '@/api'
import { NotificationService, session, wait } from '@/services'
import { getParameters } from '@/store'
import { showUntold } from '../io/showUntold'
import { useAppStore } from '../io/useAppStore'
import { useCountdown } from './useCountdown'

export enum ResendStatus {
  INITIAL,
  FETCHING,
  /** The platform sends this client no more codes; it stays so until the screen is left. */
  BLOCKED,
}

/** Seconds before another code can be asked for. */
const pause = 30

/** Milliseconds after each answer, so that the client sees that something happened. */
export const settleTime = 1500

const getRetrySeconds = ({ headers }: ApiResponse<unknown>) => Math.ceil(Number(headers['retry-after'])) || 0

/** Lets the client ask for another code, on a screen that opens just after the first one was requested. */
export const useSmsResend = (
  apiAction: () => Promise<ApiResponse<unknown>>,
  onPasswordConfirm?: () => void,
) => {
  const { getState } = useAppStore()
  const [isSent, setSent] = useState(() => !getParameters(getState()).isCodeUnsent)
  const [resendStatus, setResendStatus] = useState(ResendStatus.INITIAL)
  const { left, restart } = useCountdown(pause)

  const refuse = (response: ApiResponse<unknown>) => {
    const { code } = getAPIError(response)
    if (code === 'resend_timeout') restart(getRetrySeconds(response))
    else if (code === 'too_many_requests') setResendStatus(ResendStatus.BLOCKED)
    else if (code === 'need_password_confirmation' && onPasswordConfirm) onPasswordConfirm()
    else showUntold(response)
  }

  const sendCode = async () => {
    if (resendStatus !== ResendStatus.INITIAL) return
    const isSignedOut = session.watch()
    setResendStatus(ResendStatus.FETCHING)
    const response = await apiAction()
    await wait(settleTime)
    setResendStatus(ResendStatus.INITIAL)
    if (isSignedOut()) return
    if (!checkIOResponse(response)) return refuse(response)
    NotificationService.showSuccess('Code has been sent')
    setSent(true)
    restart(pause)
  }

  return { countdown: left, isSent, resendStatus, sendCode }
}
