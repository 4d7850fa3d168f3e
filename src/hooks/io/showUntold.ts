import type { ApiResponse } from '@/api'
import { getAPIError, getResponseError, showFailure } from '@/api'

/**
 * The shared check shows no toast for these, as they often lead to a sign-out. When they don't, the press would seem
 * to have done nothing.
 */
const isUnexplained = ({ status }: ApiResponse<unknown>) => status === 401 || status === 403

/** A toast for the failures of a press that the shared check keeps silent about, such as too many tries. */
export const showUntold = (response: ApiResponse<unknown>) => {
  const { code, meta } = getAPIError(response)
  // When a withdrawal is pending, the journey of an order shows a screen about it.
  if (isUnexplained(response) || (meta?.handled && code !== 'withdrawal_exists'))
    showFailure(response, getResponseError(response))
}
