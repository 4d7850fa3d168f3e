import type { Control, RegisterOptions } from 'react-hook-form'
import { useController } from 'react-hook-form'
import { EmailInputField, emailRules, InputField } from '@/fields'
import type { SupportForm } from './useSupport'

interface FieldProps {
  control: Control<SupportForm>
}

const maxLength = 10_000

const useField = <Name extends keyof SupportForm>(
  name: Name,
  control: Control<SupportForm>,
  rules: Pick<RegisterOptions<SupportForm, Name>, 'required' | 'pattern' | 'maxLength'>,
) => {
  const {
    field: { ref, value, onChange, onBlur },
    fieldState: { error },
  } = useController({ name, control, rules })
  return {
    ref,
    value,
    onChangeText: onChange,
    onBlur,
    isError: Boolean(error),
    errorText: error?.message,
  }
}

export const EmailField = ({ control }: FieldProps) => (
  <EmailInputField {...useField('email', control, emailRules())} label="Email" testID="email-field" />
)

export const NameField = ({ control }: FieldProps) => (
  <InputField {...useField('name', control, { required: 'Name can’t be empty' })} label="Your name" />
)

export const MessageField = ({ control }: FieldProps) => {
  const field = useField('message', control, {
    required: 'Message can’t be empty',
    maxLength: { value: maxLength, message: `Message must not exceed ${maxLength} characters` },
  })
  return <InputField {...field} label="Message" multiline maxLength={maxLength} />
}
