/*
 * Holds the state of the login form and the actions around it. A submit passes the form's checks,
 * stores the choice about notifications and then awaits the login, with fetching set from start to
 * end.
 */
import { useState } from 'react'
import { useWatch } from 'react-hook-form'
import { Keyboard } from 'react-native'
import { useCheckedForm } from '@/fields'
import { useAppDispatch, useLogin } from '@/hooks'
import { navigate, navigationRenderDelay, wait } from '@/services'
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
  const { control, getValues, handleSubmit, setFocus, setValue } = useCheckedForm<LoginForm>({
    email: '',
    password: '',
    isPromoNotificationsAgreed: false,
  })
  // Watched, not just read, so that a change made through setValue renders the checkbox again.
  const isPromoNotificationsAgreed = useWatch({ control, name: 'isPromoNotificationsAgreed' })

  const onSubmit = async ({ email, password, isPromoNotificationsAgreed }: LoginForm) => {
    setFetching(true)
    // Dispatched before the login starts, so the store already holds the choice while the login
    // runs.
    dispatch(NotificationActions.setPromoNotificationsAgreedAtLogin(isPromoNotificationsAgreed))
    await login({ email, password })
    setFetching(false)
  }

  const submit = handleSubmit(onSubmit)

  const handleForgotPassword = async () => {
    Keyboard.dismiss()
    await wait(navigationRenderDelay)
    navigate('Auth', 'ForgotPasswordScreen', { email: getValues('email') })
  }

  return {
    fetching,
    control,
    submit: async () => {
      // The button is disabled during a login, but the keyboard's key is not, so the check has to
      // be here as well.
      if (!fetching) await submit()
    },
    handleForgotPassword,
    handleEmailEnd: () => setFocus('password'),
    isPromoNotificationsAgreed,
    handlePromoNotifications: (value: boolean) => setValue('isPromoNotificationsAgreed', value),
  }
}
