import type { Control } from 'react-hook-form'
import type { InputFieldProps } from '@/fields'
import { PasswordInputField, passwordRequiredRule, useTextField } from '@/fields'
import type { LoginForm } from './useLoginScreen'

type PasswordFieldProps = InputFieldProps & { control: Control<LoginForm> }

export const PasswordField = ({ control, ...rest }: PasswordFieldProps) => {
  const field = useTextField({ name: 'password', control, rules: passwordRequiredRule() })
  return (
    <PasswordInputField
      {...field}
      label="Password"
      autoCapitalize="none"
      autoComplete="current-password"
      testID="password-field"
      {...rest}
    />
  )
}
