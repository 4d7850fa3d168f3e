/*
 * Types passwords into a form one key at a time and compares what the field shows with what the
 * form sends. Each render hands the form's submit and reset to the variables below, through which
 * the test calls them.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { PasswordInputField } from './PasswordInputField'
import { passwordLengthRule, passwordRequiredRule, passwordValidateRules } from './rules'
import { useCheckedForm } from './useCheckedForm'
import { useTextField } from './useTextField'

const rules = { ...passwordRequiredRule(), ...passwordLengthRule(), validate: passwordValidateRules() }

let send: () => Promise<void>
let empty: () => void
let sent: string | undefined

const Form = () => {
  const { control, handleSubmit, reset } = useCheckedForm({ password: '' })
  send = handleSubmit(({ password }) => {
    sent = password
  })
  empty = () => reset()
  return <PasswordInputField {...useTextField({ name: 'password', control, rules })} label="Password" />
}

const getShown = (): string => screen.getByLabelText('Password').props.value

// Spaces at the ends don't count: "Correct12 " has ten characters but is refused as nine, and
// three spaces are refused as empty. One in the middle is an error.
it.each([
  ['Correct horse 12', undefined, 'Password cannot contain space character'],
  [' Correcthorse12 ', 'Correcthorse12', undefined],
  ['Correct12 ', undefined, 'Password must be at least 10 characters long'],
  ['   ', undefined, 'Password can’t be empty'],
])('typed key by key, %j stands as typed and sends %j', async (keys, password, message) => {
  sent = undefined
  render(<Form />)
  // Each key is added to what the field shows, so a field that trimmed its own text would lose the
  // space in "Correct horse".
  for (const key of keys) fireEvent.changeText(screen.getByLabelText('Password'), getShown() + key)
  expect(getShown()).toBe(keys)
  await act(() => send())
  expect(sent).toBe(password)
  if (message) screen.getByText(message)
  if (password) act(empty)
  expect(getShown()).toBe(password ? '' : keys)
})
