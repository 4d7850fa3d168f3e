/*
 * Holds the password form and sends its values once they pass the field rules. After an error the
 * client stays on the form, and after a success a message is shown.
 */
import { useNavigation } from '@react-navigation/native'
import { useCheckedForm } from '@/fields'
import type { NewPassword } from '@/hooks'
import { useClientIO } from '@/hooks'
import { NotificationService, navigate } from '@/services'

export const useChangePasswordScreen = () => {
  const navigation = useNavigation()
  const { isIO, changePasswordIO } = useClientIO()
  const { control, handleSubmit } = useCheckedForm<NewPassword>({
    old_password: '',
    new_password: '',
    confirm_password: '',
  })

  const onSubmit = async (values: NewPassword) => {
    const { error } = await changePasswordIO(values)
    if (error) return
    NotificationService.showSuccess('Password successfully changed')
    // The client may have left during the request, and would otherwise be pulled away from another
    // screen.
    if (navigation.isFocused()) navigate('Entities', 'LoginSettingsScreen')
  }

  return { control, isIO, handleSave: handleSubmit(onSubmit) }
}
