import { useNavigation } from '@react-navigation/native'
import { useForm } from 'react-hook-form'
import { useClientIO } from '@/hooks'
import { NotificationService, navigate } from '@/services'
import { useSinglePress } from '@/ui'

export const useForgotPasswordScreen = ({ email }: { email: string }) => {
  const navigation = useNavigation()
  const { isIO, resetPasswordIO } = useClientIO()
  const { control, handleSubmit } = useForm({ defaultValues: { email }, reValidateMode: 'onSubmit' })

  const onSubmit = async (values: { email: string }) => {
    const { error } = await resetPasswordIO(values)
    if (error) return
    if (navigation.isFocused()) navigate('Auth', 'LoginScreen')
    NotificationService.showSuccess('Instructions sent to your email')
  }

  // Shared by the button and the keyboard's key, so that a press on both sends the form once.
  return { isIO, control, submit: useSinglePress(handleSubmit(onSubmit)) }
}
