import type { Control } from 'react-hook-form'
import type { InputFieldProps } from '@/fields'
import { EmailInputField, emailRules, useTextField } from '@/fields'
import type { LoginForm } from './useLoginScreen'

type EmailFieldProps = InputFieldProps & { control: Control<LoginForm> }

export const EmailField = ({ control, ...rest }: EmailFieldProps) => {
  const field = useTextField({ name: 'email', control, rules: emailRules() })
  return (
    <EmailInputField
      {...field}
      label="Your email"
      autoFocus
      // An iPhone offers a saved login only to a user name, not to an e-mail address.
      textContentType="username"
      testID="email-field"
      {...rest}
    />
  )
}
