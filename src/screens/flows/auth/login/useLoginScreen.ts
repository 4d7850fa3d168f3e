import { useState } from 'react'
import { useForm, useWatch } from 'react-hook-form'
import { useInputErrorClear } from '@/fields'
import { useAppDispatch, useLogin } from '@/hooks'
import { NotificationActions } from '@/store'

export interface LoginForm {
  email: string
  password: string
  isPromoNotificationsAgreed: boolean
}

export const useLoginScreen = () => {
  const dispatch = useAppDispatch()
  const { login } = useLogin()
  const [fetching, setFetching] = useState(false)
  const { control, handleSubmit, setFocus, setValue, clearErrors } = useForm<LoginForm>({
    defaultValues: { email: '', password: '', isPromoNotificationsAgreed: false },
    reValidateMode: 'onSubmit',
  })
  const isPromoNotificationsAgreed = useWatch({ control, name: 'isPromoNotificationsAgreed' })
  useInputErrorClear({ fields: ['email', 'password'], control, clearErrors })

  const onSubmit = async ({ email, password, isPromoNotificationsAgreed }: LoginForm) => {
    setFetching(true)
    dispatch(NotificationActions.setPromoNotificationsAgreedAtLogin(isPromoNotificationsAgreed))
    await login({ email, password })
    setFetching(false)
  }

  const submit = handleSubmit(onSubmit)

  return {
    fetching,
    control,
    submit: async () => {
      if (!fetching) await submit()
    },
    handleEmailEnd: () => setFocus('password'),
    isPromoNotificationsAgreed,
    handlePromoNotifications: (value: boolean) => setValue('isPromoNotificationsAgreed', value),
  }
}
