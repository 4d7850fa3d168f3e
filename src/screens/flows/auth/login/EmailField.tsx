import type { Control } from 'react-hook-form'
import { useController } from 'react-hook-form'
import type { InputFieldProps } from '@/fields'
import { EmailInputField, emailRules } from '@/fields'
import type { LoginForm } from './useLoginScreen'

type EmailFieldProps = InputFieldProps & { control: Control<LoginForm> }

export const EmailField = ({ control, ...rest }: EmailFieldProps) => {
  const {
    field: { ref, value, onChange, onBlur },
    fieldState: { error },
  } = useController({ name: 'email', control, rules: emailRules() })
  return (
    <EmailInputField
      ref={ref}
      label="Your email"
      autoFocus
      testID="email-field"
      value={value}
      onChangeText={onChange}
      onBlur={onBlur}
      isError={Boolean(error)}
      errorText={error?.message}
      {...rest}
    />
  )
}
