import { useState } from 'react'
import type { ApiResponse } from '@/api'
import { Auth2FAApi, checkIOResponse, getResponseError, isSilentFailure, raiseScope } from '@/api'
import { session, wait, waitForReload } from '@/services'
import { AuthActions, is2FANeeded } from '@/store'
import { useAppStore } from '../io/useAppStore'
import { settleTime, useSmsResend } from './useSmsResend'

export enum SmsConfirmationState {
  INITIAL,
  CHECKING,
  SUCCESS,
}

/** Milliseconds for which the accepted code stays on the screen. */
const successTime = 2000

interface Options {
  /** Sends another code. */
  apiAction: () => Promise<ApiResponse<unknown>>
  /** Runs, and is waited for unless it hangs, before the code shows as accepted. */
  onBeforeSuccess?: () => Promise<unknown>
  onSuccess?: () => void
  /** The platform asks for the password before it sends another code. */
  onPasswordConfirm?: () => void
}

const isExplained = (response: ApiResponse<unknown>) =>
  response.status === 400 || response.status === 429 || isSilentFailure(response)

/** A screen on which the client enters a code from an SMS. */
export const useSmsConfirmation = ({ apiAction, onBeforeSuccess, onSuccess, onPasswordConfirm }: Options) => {
  const { dispatch, getState } = useAppStore()
  const [state, setState] = useState(SmsConfirmationState.INITIAL)
  const [codeError, setCodeError] = useState('')
  const resend = useSmsResend(apiAction, onPasswordConfirm)

  const confirmCode = async (code: string) => {
    const isSignedOut = session.watch()
    setState(SmsConfirmationState.CHECKING)
    setCodeError('')
    const send = () => Auth2FAApi.confirmSmsCode(code)
    const response = await (is2FANeeded(getState()) ? raiseScope(send) : send())
    await wait(settleTime)
    if (isSignedOut()) return
    if (!checkIOResponse(response)) {
      setState(SmsConfirmationState.INITIAL)
      if (isExplained(response)) setCodeError(getResponseError(response))
      return
    }
    const scope = response.data?.scope
    if (scope) dispatch(AuthActions.loginSuccess({ scope }))
    await waitForReload(onBeforeSuccess?.())
    setState(SmsConfirmationState.SUCCESS)
    await wait(successTime)
    if (!isSignedOut()) onSuccess?.()
  }

  return { ...resend, state, codeError, confirmCode }
}
