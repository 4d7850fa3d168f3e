import { useCheckedForm } from '@/fields'
import { useAppSelector } from '@/hooks'
import { navigate } from '@/services'
import { getClient } from '@/store'
import { useThirdPartyEmail } from './useThirdPartyEmail'

export interface ThirdPartyForm {
  email: string
  /** The tick that the client must set before the address is saved. The platform doesn't get it. */
  is_confirm: boolean
}

export const useThirdPartyNotificationScreen = () => {
  const client = useAppSelector(getClient)
  const { isIO, saveEmail } = useThirdPartyEmail()
  const { control, handleSubmit } = useCheckedForm<ThirdPartyForm>({ email: '', is_confirm: false })
  return {
    isIO,
    client,
    isThirdPartyNotificationEnabled: Boolean(client.third_party_notification_email),
    control,
    handleSave: () => handleSubmit(({ email }) => saveEmail(email))(),
    handleRemove: () => navigate('Entities', 'DisableThirdPartyNotificationScreen'),
  }
}
