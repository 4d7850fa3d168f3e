import type { ApiError, ApiResponse, PendingOrder } from '@/api'
import type { RestrictionType } from '@/services'
import { messageError } from '../io/messageError'

interface Refusal {
  /** Such as "withdrawal_exists" and "unsettled_trades_exist". */
  non_field_errors?: ApiError[]
  /** Why orders can't be cancelled at this time of day, for the client. */
  time?: string
}

const getRefusal = ({ data }: ApiResponse<unknown>): Refusal =>
  typeof data === 'object' && data !== null ? data : {}

export const getOrderError = (response: ApiResponse<unknown>): ApiError =>
  getRefusal(response).non_field_errors?.[0] ?? messageError(response)

/** The ETF of an order for only one; undefined for an order for the whole portfolio. */
export const getOrderSecurityId = ({ scope, securities }: PendingOrder) =>
  scope === 'PORTFOLIO' ? undefined : securities[0]?.id

/** Which restriction explains why an order can't go ahead; absent when a toast has told why. */
export const getOrderRestriction = (code: string, securityId?: number): RestrictionType | undefined => {
  if (code === 'withdrawal_exists') return 'WITHDRAWAL'
  if (code === 'unsettled_trades_exist') return 'UNSETTLED_TRADES'
  if (code === 'orders_exist') return securityId === undefined ? 'PORTFOLIO' : 'SECURITY'
  return undefined
}

const isCancellingBlocked = (response: ApiResponse<unknown>) => 'time' in getRefusal(response)

export const getCancelError = (response: ApiResponse<unknown>): ApiError =>
  isCancellingBlocked(response)
    ? { code: 'blocked_cancelling', message: getRefusal(response).time }
    : { code: 'invalid' }
