import type { Control } from 'react-hook-form'
import { useController } from 'react-hook-form'
import { EmailInputField } from './EmailInputField'
import type { InputFieldProps } from './inputField/InputField'
import { emailRules } from './rules'

type EmailFieldProps = InputFieldProps & { control: Control<{ email: string }> }

/** The address in the sheet that changes it. */
export const EmailField = ({ control, ...rest }: EmailFieldProps) => {
  const {
    field: { ref, value, onChange, onBlur },
    fieldState: { error },
  } = useController({ name: 'email', control, rules: emailRules() })
  return (
    <EmailInputField
      ref={ref}
      label="New email address"
      inBottomSheet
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
