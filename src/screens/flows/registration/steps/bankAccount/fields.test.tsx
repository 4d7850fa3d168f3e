/*
 * Renders the account number field in a small form and enters text as the phone would, to pin down
 * which input is kept and which is refused.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { useForm } from 'react-hook-form'
import type { BankAccountForm } from './fields'
import { AccountNumberField } from './fields'

const Form = () => {
  const { control } = useForm<BankAccountForm>({ defaultValues: { account_number: '' } })
  return <AccountNumberField control={control} onFocus={() => {}} />
}

const getField = () => screen.getByLabelText('Account number')

/** Like the phone, which cuts a text that is too long before the app gets it. */
const enter = (text: string) => fireEvent.changeText(getField(), text.slice(0, getField().props.maxLength))

// The second text has 6 and 8 digits, and all 14 must stay. A length limit on the input would cut
// them.
it.each([
  ['1234 5678', '12345678'],
  ['12-34-56 12345678', '12345612345678'],
])('an account number pasted as %s loses no digit', (text, number) => {
  render(<Form />)
  enter(text)
  expect(getField().props.value).toBe(number)
})

// The space is stripped, and the ninth digit, 9, is refused.
it('takes eight typed digits', () => {
  render(<Form />)
  for (const key of '1234 56789') enter(getField().props.value + key)
  expect(getField().props.value).toBe('12345678')
})

// Nine digits are one more than eight, but leaving one out never gives the old number, so this
// doesn't count as a key press.
it('shows a longer number that is pasted over another, so that it can be refused', () => {
  render(<Form />)
  for (const number of ['12345678', '987654321']) enter(number)
  expect(getField().props.value).toBe('987654321')
})
