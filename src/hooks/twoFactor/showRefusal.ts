import type { ApiResponse } from '@/api'
import { getAPIError, getErrorMessageByCode } from '@/api'
import { NotificationService } from '@/services'

/** The check leaves refusals such as a wrong password to the screen. For one that has no place for them: a toast. */
export const showRefusal = (response: ApiResponse<unknown>) => {
  const { code, meta } = getAPIError(response)
  if (meta?.handled) NotificationService.showError(getErrorMessageByCode(code))
}
