import type { Control } from 'react-hook-form'
import type { InputFieldProps } from '@/fields'
import { EmailInputField, emailRules, useTextField } from '@/fields'

type EmailFieldProps = InputFieldProps & { control: Control<{ email: string }> }

/** The field of a form that asks for the address alone. */
export const EmailField = ({ control, ...rest }: EmailFieldProps) => {
  const field = useTextField({ name: 'email', control, rules: emailRules() })
  return <EmailInputField {...field} returnKeyType="go" testID="email-field" {...rest} />
}
