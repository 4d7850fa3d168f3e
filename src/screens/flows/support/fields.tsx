/*
 * Binds the three fields of the support form to its `control`, each with its own rules and
 * messages.
 */
import type { Control } from 'react-hook-form'
import { EmailInputField, emailRules, InputField, useTextField } from '@/fields'
import type { SupportForm } from './useSupport'

interface FieldProps {
  control: Control<SupportForm>
}

/**
 * Used twice: the input stops typing at this length, and the form's rule refuses a longer value.
 */
const maxLength = 10_000

export const EmailField = ({ control }: FieldProps) => {
  const field = useTextField({ name: 'email', control, rules: emailRules() })
  return <EmailInputField {...field} label="Email" testID="email-field" />
}

export const NameField = ({ control }: FieldProps) => {
  const field = useTextField({ name: 'name', control, rules: { required: 'Name can’t be empty' } })
  return <InputField {...field} label="Your name" />
}

type MessageFieldProps = FieldProps & { onTyping: (isTyping: boolean) => void }

export const MessageField = ({ control, onTyping }: MessageFieldProps) => {
  const rules = {
    required: 'Message can’t be empty',
    maxLength: { value: maxLength, message: `Message must not exceed ${maxLength} characters` },
  }
  // `onBlur` is taken out of the spread because the input takes one handler and two things must
  // happen.
  const { onBlur, ...field } = useTextField({ name: 'message', control, rules })
  return (
    <InputField
      {...field}
      label="Message"
      multiline
      maxLength={maxLength}
      onFocus={() => onTyping(true)}
      onBlur={() => {
        // Ends the scrolling state, then tells the form that the field was left.
        onTyping(false)
        onBlur()
      }}
    />
  )
}
