import type { ApiError, ApiResponse } from '@/api'
import { getAPIError, isRefusal } from '@/api'

/** For callers that have a final word for a refusal: after any other failure the change may yet get through. */
export const unsettledError = (response: ApiResponse<unknown>): ApiError => {
  const error = getAPIError(response)
  return { ...error, meta: { ...error.meta, isUnsettled: !isRefusal(response) } }
}
