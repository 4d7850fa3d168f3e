import type { ApiError, ApiResponse } from '@/api'
import { getAPIError, isRefusal } from '@/api'

/** For callers that treat a refusal as final: `isUnsettled` says that the change may still get through. */
export const unsettledError = (response: ApiResponse<unknown>): ApiError => {
  const error = getAPIError(response)
  return { ...error, meta: { ...error.meta, isUnsettled: !isRefusal(response) } }
}
