import type { ApiError, ApiResponse } from '@/api'
import { getResponseError } from '@/api'

/** An error whose code is the text for the client, for callers that show the code. */
export const messageError = (response: ApiResponse<unknown>): ApiError => ({
  code: getResponseError(response),
})
