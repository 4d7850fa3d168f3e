/*
 * Saves or removes the third party email. On success it shows a message and goes to the
 * notifications screen; on an error it does neither.
 */
import { useClientIO } from '@/hooks'
import { NotificationService, navigate, watchShownScreen } from '@/services'

export const useThirdPartyEmail = () => {
  const { isIO, updateClientIO } = useClientIO()

  /** Null removes it. */
  const saveEmail = async (email: string | null) => {
    // Taken before the request, so that a change of screen during it can be noticed.
    const hasMovedOn = watchShownScreen()
    const { error } = await updateClientIO({ third_party_notification_email: email })
    if (error) return
    NotificationService.showSuccess(email === null ? 'Third party email removed' : 'Third party email added')
    if (!hasMovedOn()) navigate('Entities', 'NotificationsScreen')
  }

  return { isIO, saveEmail }
}
