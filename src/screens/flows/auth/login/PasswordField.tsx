import type { Control } from 'react-hook-form'
import { useController } from 'react-hook-form'
import type { InputFieldProps } from '@/fields'
import { PasswordInputField, passwordRequiredRule } from '@/fields'
import type { LoginForm } from './useLoginScreen'

type PasswordFieldProps = InputFieldProps & { control: Control<LoginForm> }

export const PasswordField = ({ control, ...rest }: PasswordFieldProps) => {
  const {
    field: { ref, value, onChange, onBlur },
    fieldState: { error },
  } = useController({ name: 'password', control, rules: passwordRequiredRule() })
  return (
    <PasswordInputField
      ref={ref}
      label="Password"
      autoCapitalize="none"
      autoComplete="current-password"
      testID="password-field"
      value={value}
      onChangeText={onChange}
      onBlur={onBlur}
      isError={Boolean(error)}
      errorText={error?.message}
      {...rest}
    />
  )
}
