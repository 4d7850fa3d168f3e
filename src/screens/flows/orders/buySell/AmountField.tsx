/*
 * Connects the large money input to the `amount` field of an order form, with the check itself
 * supplied by the buying or selling side.
 */
import type { Control } from 'react-hook-form'
import type { Decimal } from '@/api'
import type { AmountForm } from '@/fields'
import { MoneyInputField, useTextField } from '@/fields'

interface AmountFieldProps {
  control: Control<AmountForm>
  /** What is wrong with the amount, if anything. */
  getError: (amount: Decimal) => string | undefined
  editable: boolean
}

export const AmountField = ({ control, getError, editable }: AmountFieldProps) => {
  // The form library reads a string as the error message and `true` as valid, so undefined has to
  // be turned into `true`.
  const field = useTextField({
    name: 'amount',
    control,
    rules: { validate: (amount) => getError(amount) ?? true },
  })
  return (
    <MoneyInputField {...field} label="Amount" size="big" isFloat editable={editable} testID="amount-field" />
  )
}
