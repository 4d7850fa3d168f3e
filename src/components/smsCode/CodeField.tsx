/*
 * A number field for the SMS code that filters what is typed before the form sees it, and reports
 * a full code through `onComplete`.
 */
import type { Control } from 'react-hook-form'
import { InputField } from '../../fields/inputField/InputField'
import { useTextField } from '../../fields/useTextField'

export const maxSmsCodeLength = 6

interface CodeFieldProps {
  control: Control<{ code: string }>
  /** Called when the client enters the last digit, but not when the field reports the same code again. */
  onComplete: (code: string) => void
}

export const CodeField = ({ control, onComplete }: CodeFieldProps) => {
  const { value, onChangeText, ...field } = useTextField({
    name: 'code',
    control,
    rules: { maxLength: maxSmsCodeLength },
  })

  const handleChangeText = (text: string) => {
    const code = text.slice(0, maxSmsCodeLength)
    // The whole text is tested, not the cut one, so "123 456" is refused. With "123456" in the
    // field, "1234567" is cut to the same code and ends here, without a second `onComplete`.
    if (/\D/.test(text) || code === value) return
    onChangeText(code)
    if (code.length === maxSmsCodeLength) onComplete(code)
  }

  return (
    <InputField
      {...field}
      value={value}
      onChangeText={handleChangeText}
      size="big"
      accessibilityLabel="Confirmation code"
      keyboardType="number-pad"
      autoFocus
      autoComplete="one-time-code"
      importantForAutofill="yes"
      testID="code-field"
    />
  )
}
