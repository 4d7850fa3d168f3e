import { useState } from 'react'
import { useTheme } from '@/theme'
import { Icon } from '../ui/Icon'

export const usePasswordInputField = ({ onChangeText }: { onChangeText?: (text: string) => void }) => {
  const { colors } = useTheme().theme
  const [isSecureText, setIsSecureText] = useState(true)
  const eye = isSecureText ? 'eyeClosed' : 'eyeOpen'
  return {
    isSecureText,
    icon: <Icon size={24} source={eye} tintColor={colors.contentOnBackground} />,
    iconLabel: isSecureText ? 'Show password' : 'Hide password',
    handleChangeText: (text: string) => onChangeText?.(text.trim()),
    handlePressRightIcon: () => setIsSecureText(!isSecureText),
  }
}
