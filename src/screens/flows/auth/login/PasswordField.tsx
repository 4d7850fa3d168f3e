/*
 * The password input for any form that has a string field named password. The caller's props are
 * spread last, so they win over the defaults set here.
 */
import type { Control, FieldPath } from 'react-hook-form'
import type { InputFieldProps } from '@/fields'
import { PasswordInputField, passwordRequiredRule, useTextField } from '@/fields'

type PasswordFieldProps<Form extends { password: string }> = InputFieldProps & { control: Control<Form> }

export const PasswordField = <Form extends { password: string }>({
  control,
  ...rest
}: PasswordFieldProps<Form>) => {
  // The cast is needed because TypeScript can't work out the paths of a generic Form, though its
  // constraint ensures this one.
  const field = useTextField({ name: 'password' as FieldPath<Form>, control, rules: passwordRequiredRule() })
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
