import type { Control } from 'react-hook-form'
import { useController } from 'react-hook-form'
import type { Decimal } from '@/api'
import type { AmountForm } from '@/fields'
import { MoneyInputField } from '@/fields'

interface AmountFieldProps {
  control: Control<AmountForm>
  /** What is wrong with the amount, if anything. */
  getError: (amount: Decimal) => string | undefined
}

export const AmountField = ({ control, getError }: AmountFieldProps) => {
  const {
    field: { ref, value, onChange, onBlur },
    fieldState: { error },
  } = useController({ name: 'amount', control, rules: { validate: (amount) => getError(amount) ?? true } })
  return (
    <MoneyInputField
      ref={ref}
      label="Amount"
      size="big"
      isFloat
      value={value}
      onChangeText={onChange}
      onBlur={onBlur}
      isError={Boolean(error)}
      errorText={error?.message}
      testID="amount-field"
    />
  )
}
