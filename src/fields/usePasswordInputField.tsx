import { useState } from 'react'
import { useAfterAbsence } from '@/hooks'
import { useTheme } from '@/theme'
import { Icon } from '../ui/Icon'

interface PasswordInput {
  value?: string
  /** Gets the password without the blanks around it. */
  onChangeText?: (password: string) => void
}

export const usePasswordInputField = ({ value, onChangeText }: PasswordInput) => {
  const { colors } = useTheme().theme
  const [isSecureText, setIsSecureText] = useState(true)
  // The text as typed. If it were trimmed at once, a blank between two words would be lost, unseen under the dots.
  const [typed, setTyped] = useState('')
  const handleChangeText = (text: string) => {
    setTyped(text)
    onChangeText?.(text.trim())
  }
  useAfterAbsence(() => {
    setIsSecureText(true)
    if (value) handleChangeText('')
  })
  const eye = isSecureText ? 'eyeClosed' : 'eyeOpen'
  return {
    isSecureText,
    icon: <Icon size={24} source={eye} tintColor={colors.contentOnBackground} />,
    iconLabel: isSecureText ? 'Show password' : 'Hide password',
    passwordValue: typed.trim() === value ? typed : value,
    handleChangeText,
    handlePressRightIcon: () => setIsSecureText(!isSecureText),
  }
}
