import type { Control } from 'react-hook-form'
import { EmailInputField } from './EmailInputField'
import type { InputFieldProps } from './inputField/InputField'
import { emailRules } from './rules'
import { useTextField } from './useTextField'

type EmailFieldProps = InputFieldProps & { control: Control<{ email: string }> }

/** The field for the new address, in the sheet that changes it. */
export const EmailField = ({ control, ...rest }: EmailFieldProps) => {
  const field = useTextField({ name: 'email', control, rules: emailRules() })
  return <EmailInputField {...field} label="New email address" inBottomSheet testID="email-field" {...rest} />
}
