import { useForm } from 'react-hook-form'
import { Keyboard } from 'react-native'
import { useInputErrorClear } from '@/fields'
import { useAppSelector, useClientIO, useFlowReport } from '@/hooks'
import { NotificationService, session } from '@/services'
import { getOwner } from '@/store'

export interface SupportForm {
  email: string
  name: string
  message: string
}

export const useSupport = () => {
  const owner = useAppSelector(getOwner)
  const { sendMessageIO } = useClientIO()
  const report = useFlowReport('SupportScreen')
  const { control, handleSubmit, clearErrors } = useForm<SupportForm>({
    defaultValues: {
      email: owner?.email ?? '',
      name: `${owner?.first_name ?? ''} ${owner?.last_name ?? ''}`,
      message: '',
    },
    reValidateMode: 'onSubmit',
  })
  useInputErrorClear({ fields: ['email', 'name', 'message'], control, clearErrors })

  const sendMessage = async (fields: SupportForm) => {
    const startedIn = session.current()
    const { error } = await sendMessageIO(fields)
    if (error || session.current() !== startedIn) return
    NotificationService.showSuccess('Message successfully sent')
    report('next')
  }

  return { control, handleSendMessage: () => handleSubmit(sendMessage, Keyboard.dismiss)() }
}
