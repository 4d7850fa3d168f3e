import { NotificationService } from '@/services'
import { useNotificationIO } from '../notifications/useNotificationIO'
import { useContactIO } from './useContactIO'

export const useContactOperations = () => {
  const { changeEmailIO } = useContactIO()
  const { fetchPanelsIO } = useNotificationIO()

  const changeEmail = async ({ id, email }: { id: number | string; email: string }) => {
    const { error } = await changeEmailIO(Number(id), email)
    if (error) return
    NotificationService.showSuccess('Email successfully changed')
    await fetchPanelsIO({ scope: 'CLIENT' })
  }

  return { changeEmail }
}
