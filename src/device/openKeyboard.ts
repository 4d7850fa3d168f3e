import { Platform } from 'react-native'
import { KeyboardController } from 'react-native-keyboard-controller'
import type { TextInputHandle } from './TextInput'

/**
 * Moves the focus to a field, and the keyboard comes. Android's "back" closes that but leaves the field its focus, and
 * React Native ignores `focus()` on a field that has it.
 */
export const openKeyboard = (input: TextInputHandle | null) => {
  if (Platform.OS === 'android' && input?.isFocused()) KeyboardController.setFocusTo('current')
  else input?.focus()
}
