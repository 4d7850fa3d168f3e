import { NotificationService } from '@/services'
import { ClientActions } from '@/store'
import { useAppDispatch } from '../io/useAppDispatch'
import { useNotificationIO } from '../notifications/useNotificationIO'
import { useContactIO } from './useContactIO'

export const useContactOperations = () => {
  const dispatch = useAppDispatch()
  const { changeEmailIO } = useContactIO()
  const { fetchPanelsIO } = useNotificationIO()

  const changeEmail = async ({ id, email }: { id: number | string; email: string }) => {
    const { error } = await changeEmailIO(Number(id), email)
    if (error) return
    // The owner's address is the account's too: the help desk answers to that one.
    dispatch(ClientActions.setClientEmail({ email }))
    NotificationService.showSuccess('Email successfully changed')
    await fetchPanelsIO({ scope: 'CLIENT' })
  }

  return { changeEmail }
}
