/*
 * An amount input tied to a form, with limits that depend on the portfolio. Both limits are read
 * from the store, so the rules follow it when an allowance or a first payment changes.
 */
import type { Control } from 'react-hook-form'
import type { AmountForm } from '@/fields'
import { amountRules, MoneyInputField, useTextField } from '@/fields'
import { useAppSelector } from '@/hooks'
import { getLeastPayment, getMostPayment } from './paymentLimits'

interface AmountFieldProps {
  control: Control<AmountForm>
  portfolioId: number
  size?: 'normal' | 'big'
  disabled?: boolean
  editable?: boolean
}

/** What the client pays into this portfolio. */
export const AmountField = ({ control, portfolioId, ...rest }: AmountFieldProps) => {
  const least = useAppSelector((state) => getLeastPayment(state, portfolioId))
  const most = useAppSelector((state) => getMostPayment(state, portfolioId))
  const field = useTextField({
    name: 'amount',
    control,
    rules: { required: 'Please enter a value', validate: amountRules(least, most) },
  })
  // Later props win: what the form gives overrides the caller's, and the label overrides both.
  return <MoneyInputField {...rest} {...field} label="Amount" isFloat testID="amount-field" />
}
