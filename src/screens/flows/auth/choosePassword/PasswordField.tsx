/*
 * Binds the password input to a form whose values hold a password, with the rules for a new one.
 */
import type { Control } from 'react-hook-form'
import type { InputFieldProps } from '@/fields'
import {
  PasswordInputField,
  passwordLengthRule,
  passwordRequiredRule,
  passwordValidateRules,
  useTextField,
} from '@/fields'

type PasswordFieldProps = InputFieldProps & { control: Control<{ password: string }> }

/**
 * Built once, as no rule depends on a prop. A later spread would win over an earlier one with the
 * same key.
 */
const rules = { ...passwordRequiredRule(), ...passwordLengthRule(), validate: passwordValidateRules() }

export const PasswordField = ({ control, ...rest }: PasswordFieldProps) => {
  const field = useTextField({ name: 'password', control, rules })
  return (
    <PasswordInputField
      {...field}
      label="Choose a password"
      autoComplete="new-password"
      testID="password-field"
      {...rest}
    />
  )
}
