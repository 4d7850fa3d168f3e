/*
 * Binds the international phone input to the form's phone value and its validation.
 */
import type { Control } from 'react-hook-form'
import { InternationalPhoneInputField, phoneRules, useTextField } from '@/fields'

interface PhoneNumberFieldProps {
  control: Control<{ phone: string }>
  disabled?: boolean
}

export const PhoneNumberField = ({ control, disabled }: PhoneNumberFieldProps) => {
  // phoneRules() is spread last, so a required rule of its own would replace this message.
  const rules = { required: 'Phone can’t be empty', ...phoneRules() }
  const field = useTextField({ name: 'phone', control, rules })
  return <InternationalPhoneInputField {...field} disabled={disabled} />
}
