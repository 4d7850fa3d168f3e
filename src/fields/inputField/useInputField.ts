import { useRef, useState } from 'react'
import type { TextInputHandle, TextInputProps } from '@/device'
import { openKeyboard } from '@/device'

type Field = Pick<TextInputProps, 'value' | 'onFocus' | 'onBlur' | 'onChangeText'> & { takesInput: boolean }

export const useInputField = ({ takesInput, value, onFocus, onBlur, onChangeText }: Field) => {
  const textInputRef = useRef<TextInputHandle>(null)
  const [isFocused, setIsFocused] = useState(false)
  const isEmpty = !value

  // The input is made anew when that changes: nothing tells that the old one has lost the focus.
  if (isFocused && !takesInput) setIsFocused(false)

  const handleFocus: Field['onFocus'] = (event) => {
    setIsFocused(true)
    onFocus?.(event)
  }
  const handleBlur: Field['onBlur'] = (event) => {
    setIsFocused(false)
    onBlur?.(event)
  }
  const handlePressInput = () => openKeyboard(textInputRef.current)
  const handleChangeText = (text: string) => onChangeText?.(text)
  const handleClearText = () => handleChangeText('')

  return {
    textInputRef,
    isFocused,
    isEmpty,
    /** The label stands where the text would. */
    isLabelPlaceholder: isEmpty && !isFocused,
    handleFocus,
    handleBlur,
    handlePressInput,
    handleChangeText,
    handleClearText,
  }
}
