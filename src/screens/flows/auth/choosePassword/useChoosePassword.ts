import { useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { Keyboard } from 'react-native'
import { useCheckedForm } from '@/fields'
import { giveUpSignUp, useAppSelector, useClient, useOnChange } from '@/hooks'
import { goBack } from '@/services'
import { getDictionaryValue, getSignUpErrors } from '@/store'

export const useChoosePassword = ({ email }: { email: string }) => {
  const navigation = useNavigation()
  const { isIO, createClient } = useClient()
  const [isAgreeWithPolicy, setIsAgreeWithPolicy] = useState(false)
  const [isAgreeWithNotifications, setIsAgreeWithNotifications] = useState(false)
  const { control, handleSubmit } = useCheckedForm({ password: '' })

  const policyVersion = useAppSelector((state) => getDictionaryValue(state, 'versions')?.privacy_policy)

  // When the address is refused, the client goes back to the screen below, which shows why.
  const isAddressRefused = useAppSelector((state) => Boolean(getSignUpErrors(state).email?.length))
  useOnChange(isAddressRefused, () => {
    if (isAddressRefused && navigation.isFocused()) goBack()
  })

  // Whoever has gone back may be typing another address or password, which a late answer must not cut short.
  useEffect(() => giveUpSignUp, [])

  const handleCreateUser = async ({ password }: { password: string }) => {
    if (!policyVersion) return
    Keyboard.dismiss()
    await createClient({
      type: 'INDIVIDUAL',
      agreed_with_privacy_policy: policyVersion,
      agreed_with_promo_notifications: isAgreeWithNotifications,
      password,
      email,
    })
  }

  return {
    isIO,
    control,
    isAgreeWithPolicy,
    setIsAgreeWithPolicy,
    isAgreeWithNotifications,
    setIsAgreeWithNotifications,
    canSubmit: isAgreeWithPolicy && Boolean(policyVersion) && !isIO,
    submit: handleSubmit(handleCreateUser),
  }
}
