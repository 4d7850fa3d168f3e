import { useState } from 'react'
import type { Control } from 'react-hook-form'
import type { Decimal } from '@/api'
import type { AmountForm } from '@/fields'
import { finishAmount, MoneyInputField, useTextField } from '@/fields'
import { getAmountError } from './withdrawalRules'

interface AmountFieldProps {
  control: Control<AmountForm>
  availableBalance: Decimal
  isAwaitingApproval: boolean
  /** Shows its sum, but takes no other. */
  isFixed: boolean
}

export const AmountField = ({ control, availableBalance, isAwaitingApproval, isFixed }: AmountFieldProps) => {
  const [isZeroHidden, setIsZeroHidden] = useState(false)
  const { value, onChangeText, onBlur, ...field } = useTextField({
    name: 'amount',
    control,
    rules: { validate: (amount) => getAmountError(finishAmount(amount), availableBalance) ?? true },
  })
  return (
    <MoneyInputField
      {...field}
      accessibilityLabel="Amount"
      size="big"
      isFloat
      disabled={isAwaitingApproval}
      editable={!isFixed}
      // The 0 is hidden, not removed: a change would clear the error that has just brought the cursor here.
      value={isZeroHidden ? '' : value}
      onChangeText={(text) => {
        setIsZeroHidden(false)
        onChangeText(text)
      }}
      onFocus={() => setIsZeroHidden(value === '0' && !isFixed)}
      onBlur={() => {
        setIsZeroHidden(false)
        // A refused field loses the focus at once, and the change would take the reason away.
        if (value === '' && !field.isError) onChangeText('0')
        onBlur()
      }}
    />
  )
}
