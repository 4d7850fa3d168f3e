import type { ApiResponse } from '@/api'
import { getAPIError, getResponseError } from '@/api'
import { NotificationService } from '@/services'

/**
 * The shared check leaves these to the sign-in. But a token that couldn't be renewed just now, or a "Forbidden",
 * signs nobody out: the press would seem to have done nothing.
 */
const isUnexplained = ({ status }: ApiResponse<unknown>) => status === 401 || status === 403

/** A toast for the failures of a change that the shared check keeps silent about, such as too many tries. */
export const showUntold = (response: ApiResponse<unknown>) => {
  const { code, meta } = getAPIError(response)
  // An order answers a pending withdrawal with a screen.
  if (isUnexplained(response) || (meta?.handled && code !== 'withdrawal_exists'))
    NotificationService.showError(getResponseError(response))
}
