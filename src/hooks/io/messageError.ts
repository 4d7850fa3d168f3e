import type { ApiError, ApiResponse } from '@/api'
import { getResponseError } from '@/api'

/** For callers that show the code itself: the text for the client stands in its place. */
export const messageError = (response: ApiResponse<unknown>): ApiError => ({
  code: getResponseError(response),
})
