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
    // The account has the same e-mail address as its owner, and the help desk answers to the account's.
    dispatch(ClientActions.setClientEmail({ email }))
    NotificationService.showSuccess('Email successfully changed')
    fetchPanelsIO({ scope: 'CLIENT' })
  }

  return { changeEmail }
}
