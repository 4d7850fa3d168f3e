import { defaultErrorMessage } from '@/api'
import { NotificationService } from '@/services'

/** Ends a creation for a reason that no call has told. */
export const failCreation = () => {
  NotificationService.showError(defaultErrorMessage)
  return undefined
}
