/*
 * Runs the e-mail step of the sign-up: a valid address goes to the password screen as a route
 * parameter, and a refusal kept in the store is brought back to the e-mail field.
 */
import { useEffect } from 'react'
import { Keyboard } from 'react-native'
import { useCheckedForm } from '@/fields'
import { useAppDispatch, useAppSelector, useOnChange } from '@/hooks'
import { navigate, wait } from '@/services'
import { ClientActions, getSignUpErrors } from '@/store'
import { useSinglePress } from '@/ui'

/** Milliseconds in which the keyboard begins to close. */
const keyboardDelay = 40

export const useCreateAccountScreen = () => {
  const dispatch = useAppDispatch()
  const { control, handleSubmit, setError } = useCheckedForm({ email: '' })

  // A refusal that came after an earlier visit is about another address.
  useEffect(() => {
    dispatch(ClientActions.resetApiErrors())
  }, [])

  // Joined into one string, which the selector can compare by value; two messages become two lines
  // under the field.
  const refusal = useAppSelector((state) => getSignUpErrors(state).email?.join('\n'))
  useOnChange(refusal, () => {
    if (!refusal) return
    setError('email', { type: 'pattern', message: refusal })
    // Once the form holds the message the store can drop it, so that the same refusal coming again
    // counts as a change.
    dispatch(ClientActions.resetApiErrors())
  })

  const onSubmit = async ({ email }: { email: string }) => {
    Keyboard.dismiss()
    await wait(keyboardDelay)
    navigate('Auth', 'ChoosePasswordScreen', { email })
  }

  return { control, submit: useSinglePress(handleSubmit(onSubmit)) }
}
