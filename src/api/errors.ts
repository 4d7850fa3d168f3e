import { isRecord } from '@/services'
import type { ApiResponse } from './ApiResponse'
import type { ApiError } from './IOResult'

export const defaultErrorMessage = 'Something went wrong'

/** The client who asked has signed out; nobody waits for this answer. */
export const forgotten: ApiError = { code: 'empty_response', meta: { handled: true } }

/** An answer came, but the app broke over what it holds. */
export const unusable: ApiError = { code: 'api_error' }

const messages: Record<string, string> = {
  empty_response: defaultErrorMessage,
  empty_data: defaultErrorMessage,
  api_error: defaultErrorMessage,
  password: "User with this pair of email and password wasn't found",
  wrong_password: 'Incorrect password',
  captcha: 'Too many attempts! Your login is blocked for one hour.',
  too_many_requests: 'Too many attempts. Blocked for 1 hour',
  too_many_invalid_keys: 'Too many attempts. Resend code',
  invalid_key: 'Incorrect code',
  expired: 'Incorrect code',
  already_used: 'This phone is already used for other account',
  resend_timeout: 'Try later',
  need_password_confirmation: 'Confirm your identity',
}

const isKnown = (code: string) => Object.hasOwn(messages, code)

export const getErrorMessageByCode = (code?: string) =>
  (code !== undefined && isKnown(code) && messages[code]) || defaultErrorMessage

export const hasBody = (response: ApiResponse<unknown>) =>
  response.data !== undefined && response.data !== null && response.data !== ''

/**
 * Whether the request was clearly refused. After a lost answer, a server error or a timeout it may have been carried
 * out.
 */
export const isRefusal = ({ status = 0 }: ApiResponse<unknown>) =>
  status >= 400 && status < 500 && status !== 408

/** After a failure without any answer the caller must know that what was asked may have been carried out. */
export const noteUnanswered = (error: ApiError, { status }: ApiResponse<unknown>): ApiError =>
  status === undefined ? { ...error, meta: { ...error.meta, isUnanswered: true } } : error

/**
 * Whether the platform itself has refused. A proxy's refusal, which is a web page or has no body, doesn't count, and
 * neither does "too many requests".
 */
export const isPlatformRefusal = (response: ApiResponse<unknown>) =>
  isRefusal(response) && response.status !== 429 && hasBody(response) && typeof response.data !== 'string'

/** The platform has judged what was sent. A 401 may only be about the token. */
export const isVerdict = (response: ApiResponse<unknown>) =>
  isPlatformRefusal(response) && response.status !== 401

/** The body as a record; empty for a number, a text or a list. */
export const getFields = ({ data }: ApiResponse<unknown>): Record<string, unknown> =>
  isRecord(data) ? data : {}

const first = (list: unknown): unknown => (Array.isArray(list) ? list[0] : undefined)

const emailTaken = 'This email is already in use'

/** What the platform says went wrong. */
export const getAPIError = (response?: ApiResponse<unknown>): ApiError => {
  if (!response) return { code: 'empty_response', meta: { handled: false } }
  if (!hasBody(response)) return { code: 'empty_data', meta: { handled: false } }
  const { email, errors, error, non_field_errors } = getFields(response)

  if (first(email) === emailTaken)
    return { code: 'email_already_used', message: emailTaken, meta: { handled: false } }

  const refusal = first(errors) as Partial<ApiError> | undefined
  if (typeof refusal?.message === 'string' && refusal.message)
    return { code: refusal.code ?? 'api_error', message: refusal.message }

  if (typeof error === 'string' && error) return { code: error, meta: { handled: isKnown(error) } }

  const conflict = first(non_field_errors) as Partial<ApiError> | undefined
  if (conflict?.code === 'withdrawal_exists')
    return { code: conflict.code, message: conflict.message, meta: { handled: true } }

  return { code: 'api_error', meta: { handled: false } }
}

/** The text for the client. */
export const getResponseError = (response?: ApiResponse<unknown>) =>
  getErrorMessageByCode(getAPIError(response).code)
