/*
 * The amount input of a move, which takes its errors from getAmountError.
 */
import type { Control } from 'react-hook-form'
import type { AmountForm } from '@/fields'
import { finishAmount, MoneyInputField, useTextField } from '@/fields'
import { formatMoney } from '@/services'
import { hasPreset } from '@/store'
import type { Move } from './moveRules'
import { getAmountError } from './moveRules'

type AmountFieldProps = { control: Control<AmountForm>; move: Move; editable: boolean }

/**
 * What is typed passes through finishAmount before it is judged. react-hook-form shows a string as
 * the error, and true means that the amount is valid.
 */
export const AmountField = ({ control, move, editable }: AmountFieldProps) => {
  const field = useTextField({
    name: 'amount',
    control,
    rules: { validate: (amount) => getAmountError(move, finishAmount(amount)) ?? true },
  })
  // Names the cash alone, not the ISA allowance: with 150.10 available and 120.99 of allowance
  // left, the hint still says 150.10.
  const available = formatMoney(move.from?.available_to_move_cash, { isFloat: true })
  return (
    <MoneyInputField
      {...field}
      label="Amount"
      size="big"
      isFloat
      editable={editable}
      hintText={`${hasPreset(move.from) ? 'Available balance' : 'Available cash'} ${available}`}
    />
  )
}
