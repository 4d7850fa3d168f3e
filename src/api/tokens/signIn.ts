import { crash } from '@/device'
import { NotificationService } from '@/services'
import type { ApiResponse } from '../ApiResponse'
import { AuthApi } from '../calls/AuthApi'
import { getAPIError, getErrorMessageByCode } from '../errors'
import type { TokenAnswer } from '../records/client'
import { claimTokens } from './entry'
import { renewToken } from './refreshToken'
import { storeTokens } from './storeTokens'

const note = (step: string, { status, problem }: ApiResponse<unknown>, code: string) =>
  problem === 'CLIENT_ERROR'
    ? crash.addBreadcrumb({ category: 'auth', message: `${step}/error`, data: { status, code } })
    : crash.addBreadcrumb({ category: 'auth', message: `${step}/network error` })

const ask = async (
  call: () => Promise<ApiResponse<TokenAnswer>>,
  onRefusal: (response: ApiResponse<unknown>) => void,
) => {
  const response = await claimTokens(call)
  if (!response) return ''
  if (response.ok) return storeTokens(response.data)
  onRefusal(response)
  return ''
}

/** Signs in with a password. Gives the scope, or an empty text after a failure, which a toast explains. */
export const authorizeUser = (username: string, password: string) =>
  ask(
    () => AuthApi.login(username, password),
    (response) => {
      const { code } = getAPIError(response)
      note('Auth', response, code)
      NotificationService.showError(getErrorMessageByCode(code))
    },
  )

/** The platform has looked at the password: another try would count. */
const isJudged = (code: string) => code === 'wrong_password' || code === 'captcha'

/** While the app lies under its lock, nothing else may have renewed the token. */
const reauth = async (password: string) => {
  const response = await AuthApi.reauth(password)
  const isUnchecked = response.status === 401 && !isJudged(getAPIError(response).code)
  return isUnchecked && (await renewToken()) ? AuthApi.reauth(password) : response
}

/** Asks the signed-in client's password again. The caller explains a failure. */
export const identifyUser = (password: string, onFailure: (code: string) => void) =>
  ask(
    () => reauth(password),
    (response) => {
      const { code } = getAPIError(response)
      if (!isJudged(code)) note('Reauth', response, code)
      onFailure(code)
    },
  )
