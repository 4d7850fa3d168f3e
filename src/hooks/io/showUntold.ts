import type { ApiResponse } from '@/api'
import { getAPIError, getResponseError } from '@/api'
import { NotificationService } from '@/services'

/**
 * The shared check leaves these to the sign-in. But a token that couldn't be renewed just now, or a proxy's page,
 * signs nobody out: the press would seem to have done nothing.
 */
export const isUnexplained = ({ status, data }: ApiResponse<unknown>) =>
  status === 401 || (status === 403 && typeof data !== 'object')

/** A toast for the failures that the shared check keeps silent about, where no screen has a place for them. */
export const showUntold = (response: ApiResponse<unknown>) => {
  if (isUnexplained(response) || getAPIError(response).meta?.handled)
    NotificationService.showError(getResponseError(response))
}
