import { defaultErrorMessage } from '@/api'
import { NotificationService } from '@/services'

/** For a creation that fails without a failed call, which would have shown a toast of its own. */
export const failCreation = () => {
  NotificationService.showError(defaultErrorMessage)
  return undefined
}
