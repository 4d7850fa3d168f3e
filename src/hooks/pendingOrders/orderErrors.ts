import type { ApiError, ApiResponse } from '@/api'
import { messageError } from '../io/messageError'

interface Refusal {
  /** Such as "withdrawal_exists" and "unsettled_trades_exist". */
  non_field_errors?: ApiError[]
  /** Why orders can't be cancelled at this time of day, for the client. */
  time?: string
}

const getRefusal = ({ data }: ApiResponse<unknown>): Refusal =>
  typeof data === 'object' && data !== null ? data : {}

export const getCreateError = (response: ApiResponse<unknown>): ApiError =>
  getRefusal(response).non_field_errors?.[0] ?? messageError(response)

export const isCancellingBlocked = (response: ApiResponse<unknown>) => 'time' in getRefusal(response)

export const getCancelError = (response: ApiResponse<unknown>): ApiError =>
  isCancellingBlocked(response)
    ? { code: 'blocked_cancelling', message: getRefusal(response).time }
    : { code: 'invalid' }
