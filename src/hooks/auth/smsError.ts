import type { ApiError, ApiResponse } from '@/api'
import { getAPIError, getErrorMessageByCode, isSilentFailure } from '@/api'

/** The result when the code couldn't be sent, or no answer came, and the journey goes on all the same. */
export const unsent = 'unsent'

/** The message is the text for the screen; it has none when a toast has said it. */
export const getSmsError = (response: ApiResponse<unknown>): ApiError => {
  const { code, meta } = getAPIError(response)
  return { code, meta, message: isSilentFailure(response) ? getErrorMessageByCode(code) : '' }
}
