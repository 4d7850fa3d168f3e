import { Platform } from 'react-native'
import type { InputFieldProps } from './inputField/InputField'

/**
 * For the text field in one that is a button as a whole: on phones a screen reader would come by it a second time, and
 * a finger that explores the screen would find it in place of the button.
 */
export const unread = Platform.OS === 'web' ? undefined : ({ 'aria-hidden': true } as const)

/** What a screen reader says of such a field. */
export const describeField = ({
  accessibilityLabel,
  label,
  value,
  placeholder,
  isError,
  errorText,
  hintText,
}: InputFieldProps) => ({
  accessibilityLabel: [accessibilityLabel ?? label, value || placeholder].filter(Boolean).join(', '),
  accessibilityHint: isError ? errorText : hintText,
})
