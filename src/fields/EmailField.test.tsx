/*
 * Runs the email field in a real form, from a refused empty address to an accepted one. Pressing
 * "Save" goes through the form's validation, so `send` gets a value only if the rules let it pass.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { useForm } from 'react-hook-form'
import { Text } from 'react-native'
import { EmailField } from './EmailField'
import { useInputErrorClear } from './inputField/useInputErrorClear'

const send = jest.fn()

const Form = () => {
  const { control, clearErrors, handleSubmit } = useForm({
    defaultValues: { email: 'old@brimvale.example' },
    reValidateMode: 'onSubmit',
  })
  // With `reValidateMode` at "onSubmit" typing checks nothing again, so it is this hook that takes
  // the message away.
  useInputErrorClear({ fields: ['email'], control, clearErrors })
  return (
    <>
      <EmailField control={control} />
      <Text onPress={handleSubmit(({ email }) => send(email))}>Save</Text>
    </>
  )
}

it('shows why an address is refused until it is edited, and sends it trimmed in lower case', async () => {
  render(<Form />)
  const edit = (text: string) => fireEvent.changeText(screen.getByLabelText('New email address'), text)
  edit('')
  fireEvent.press(screen.getByText('Save'))
  // Validation is asynchronous, so the message has to be waited for.
  expect(await screen.findByText('Email can’t be empty')).toBeTruthy()
  edit(' New.Client@Brimvale.EXAMPLE ')
  expect(screen.queryByText('Email can’t be empty')).toBeNull()
  fireEvent.press(screen.getByText('Save'))
  await waitFor(() => expect(send).toHaveBeenCalledWith('new.client@brimvale.example'))
})
