/*
 * Provides the two number fields of the bank account form. Both strip whatever isn't a digit
 * before the text reaches the form; the sort code then gets its dashes, while the account number
 * passes a guard against a ninth key. The rules judge the stored text, so a sort code is measured
 * with its dashes.
 */
import type { Control } from 'react-hook-form'
import type { ClientBankAccount } from '@/api'
import type { InputFieldProps } from '@/fields'
import { InputField, useTextField } from '@/fields'
import { formatByPattern } from '@/services'

export type BankAccountForm = Pick<ClientBankAccount, 'sort_code' | 'account_number'>

interface FieldProps {
  control: Control<BankAccountForm>
  onFocus: () => void
}

/** The length of an account number, and of a sort code with its dashes. */
const length = 8

/**
 * True if leaving out one character gives the earlier text, wherever the key was typed:
 * '123495678' after '12345678' matches at index 4, where the 9 stands.
 */
const isOneKeyMore = (text: string, before: string) =>
  text.length === before.length + 1 &&
  [...text].some((_, index) => text.slice(0, index) + text.slice(index + 1) === before)

/**
 * Six digits make '12-34-56', which is 8 characters long. So one exact length serves both fields,
 * while the message names 6 or 8 digits.
 */
const getRules = (name: string, digits: number) => {
  const exactly = { value: length, message: `${name} should be ${digits} digits` }
  return { required: `${name} can’t be empty`, minLength: exactly, maxLength: exactly }
}

const SortCodeInput = ({ onChangeText, ...rest }: InputFieldProps) => (
  <InputField
    label="Sort code"
    keyboardType="numeric"
    testID="sort-code-field"
    {...rest}
    onChangeText={(text) => onChangeText?.(formatByPattern(text.replace(/\D/g, ''), '99-99-99'))}
  />
)

export const SortCodeField = ({ control, onFocus }: FieldProps) => {
  const field = useTextField({ name: 'sort_code', control, rules: getRules('Sort code', 6) })
  return <SortCodeInput {...field} onFocus={onFocus} />
}

export const AccountNumberField = ({ control, onFocus }: FieldProps) => {
  const { value, onChangeText, ...field } = useTextField({
    name: 'account_number',
    control,
    rules: getRules('Account number', 8),
  })
  // One key too many is refused. A longer pasted text stays whole: cut, it would pass as another account.
  const handleChangeText = (text: string) => {
    const digits = text.replace(/\D/g, '')
    // The guard works only on a full number. Other input goes to the form whole, and its length is
    // left to the rules.
    const isKeyTooMany = value?.length === length && isOneKeyMore(digits, value)
    if (!isKeyTooMany) onChangeText(digits)
  }
  return (
    <InputField
      {...field}
      value={value}
      onChangeText={handleChangeText}
      label="Account number"
      keyboardType="numeric"
      testID="account-number-field"
      onFocus={onFocus}
    />
  )
}
