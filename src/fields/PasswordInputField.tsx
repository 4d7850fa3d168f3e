/*
 * Puts a hook between the form and the text field: it takes the form's value and handler, and
 * returns the text to show, the handler for typing and what the right icon needs.
 */
import type { InputFieldProps } from './inputField/InputField'
import { InputField } from './inputField/InputField'
import { usePasswordInputField } from './usePasswordInputField'

/**
 * `value` and `onChangeText` are taken out of `rest`, so a caller can replace the other settings
 * but can't bypass the hook.
 */
export const PasswordInputField = ({ value, onChangeText, ...rest }: InputFieldProps) => {
  const { isSecureText, icon, iconLabel, passwordValue, handleChangeText, handlePressRightIcon } =
    usePasswordInputField({ value, onChangeText })
  return (
    <InputField
      autoCapitalize="none"
      autoCorrect={false}
      // An iPhone's other keyboards turn quotes and dashes into typographic ones while the password shows.
      keyboardType="ascii-capable"
      secureTextEntry={isSecureText}
      rightIcon={icon}
      rightIconLabel={iconLabel}
      onPressRightIcon={handlePressRightIcon}
      {...rest}
      value={passwordValue}
      onChangeText={handleChangeText}
    />
  )
}
