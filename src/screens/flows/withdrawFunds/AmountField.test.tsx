/*
 * Checks that a refused amount keeps its error message through the blur that follows a failed
 * submit.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Keyboard } from 'react-native'
import { useAmountForm } from '@/fields'
import { AmountField } from './AmountField'

/**
 * Set anew on each render of `Form`, so the test can submit without a button.
 */
let submit: () => Promise<unknown>

const Form = () => {
  const { control, handleSubmit } = useAmountForm('0')
  submit = handleSubmit(() => {})
  return <AmountField control={control} availableBalance="100" isAwaitingApproval={false} isFixed={false} />
}

// With 100 available, an empty field and 101 are both refused, each for its own reason.
test.each([
  ['', 'Please enter a value'],
  ['101', 'Cannot exceed available balance'],
])('what is wrong with %j still shows once that has closed the keyboard', async (typed, reason) => {
  render(<Form />)
  // Looks the field up afresh for each event.
  const field = () => screen.getByLabelText('Amount')
  fireEvent(field(), 'focus')
  for (const text of ['5', typed]) fireEvent.changeText(field(), text)
  // Cleared after the typing, so only a dismissal caused by the submit counts.
  const dismiss = jest.spyOn(Keyboard, 'dismiss').mockClear()
  await act(submit)
  expect(dismiss).toHaveBeenCalled()
  // The blur is fired by hand; an empty field must not turn back into 0 here, as that change would
  // remove the message.
  fireEvent(field(), 'blur')
  expect(screen.getByText(reason)).toBeVisible()
})
