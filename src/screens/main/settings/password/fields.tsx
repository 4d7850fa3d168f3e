/*
 * Three password inputs bound to one form by their field names. The rules are built once, outside
 * the components, and two of them compare a field with another one through the form values, which
 * react-hook-form passes to validate as the second argument.
 */
import type { Control } from 'react-hook-form'
import {
  PasswordInputField,
  passwordLengthRule,
  passwordRequiredRule,
  passwordValidateRules,
  useTextField,
} from '@/fields'
import type { NewPassword } from '@/hooks'

interface FieldProps {
  control: Control<NewPassword>
}

const oldRules = passwordRequiredRule()

const newRules = {
  ...passwordRequiredRule(),
  ...passwordLengthRule(),
  validate: {
    ...passwordValidateRules(),
    // True lets the value pass, while a string becomes the field's error. The comparison is exact,
    // so an old password that differs only in one capital letter counts as new.
    isNew: (value: string, { old_password }: NewPassword) =>
      value !== old_password || 'New password must not be same as the old one',
  },
}

/**
 * The length and content rules aren't repeated here, since a value equal to new_password is
 * covered by the rules of that field.
 */
const confirmRules = {
  ...passwordRequiredRule(),
  validate: (value: string, { new_password }: NewPassword) =>
    value === new_password || 'Passwords did not match',
}

export const OldPasswordField = ({ control }: FieldProps) => {
  const field = useTextField({ name: 'old_password', control, rules: oldRules })
  return <PasswordInputField {...field} label="Old password" autoComplete="current-password" />
}

export const NewPasswordField = ({ control }: FieldProps) => {
  const field = useTextField({ name: 'new_password', control, rules: newRules })
  return (
    <PasswordInputField
      {...field}
      label="New password"
      hintText="Use at least one number and one capital letter"
      autoComplete="new-password"
    />
  )
}

export const ConfirmPasswordField = ({ control }: FieldProps) => {
  const field = useTextField({ name: 'confirm_password', control, rules: confirmRules })
  return <PasswordInputField {...field} label="Repeat new password" autoComplete="new-password" />
}
