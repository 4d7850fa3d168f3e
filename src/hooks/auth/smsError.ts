import type { ApiError, ApiResponse } from '@/api'
import { getAPIError, getErrorMessageByCode, isSilentFailure } from '@/api'

/** The message is the text for the screen; it has none when a toast has said it. */
export const getSmsError = (response: ApiResponse<unknown>): ApiError => {
  const { code, meta } = getAPIError(response)
  return { code, meta, message: isSilentFailure(response) ? getErrorMessageByCode(code) : '' }
}
