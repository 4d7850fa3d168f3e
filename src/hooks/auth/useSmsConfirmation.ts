import { useState } from 'react'
import type { ApiResponse, Scope } from '@/api'
import { Auth2FAApi, checkIOResponse, getResponseError, isSilentFailure, raiseScope } from '@/api'
import { session, wait, waitForReload } from '@/services'
import { AuthActions } from '@/store'
import { useAppDispatch } from '../io/useAppDispatch'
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
  /** Checks the code. By default it is taken for the code of a login. */
  checkCode?: (code: string) => Promise<ApiResponse<Partial<Scope>>>
  /** Runs before the code shows as accepted, and holds that up for a few seconds at most. */
  onBeforeSuccess?: () => Promise<unknown>
  onSuccess?: () => void
  /** The platform asks for the password before it sends another code. */
  onPasswordConfirm?: () => void
}

const isExplained = (response: ApiResponse<unknown>) =>
  response.status === 400 || response.status === 429 || isSilentFailure(response)

const checkLoginCode = (code: string) => raiseScope(() => Auth2FAApi.confirmSmsCode(code))

/** A screen on which the client enters a code from an SMS. */
export const useSmsConfirmation = ({
  apiAction,
  checkCode = checkLoginCode,
  onBeforeSuccess,
  onSuccess,
  onPasswordConfirm,
}: Options) => {
  const dispatch = useAppDispatch()
  const [state, setState] = useState(SmsConfirmationState.INITIAL)
  const [codeError, setCodeError] = useState('')
  const resend = useSmsResend(apiAction, onPasswordConfirm)

  const confirmCode = async (code: string) => {
    const isSignedOut = session.watch()
    setState(SmsConfirmationState.CHECKING)
    setCodeError('')
    const response = await checkCode(code)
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
