import type { InputFieldProps } from './inputField/InputField'
import { InputField } from './inputField/InputField'
import { usePasswordInputField } from './usePasswordInputField'

export const PasswordInputField = ({ onChangeText, ...rest }: InputFieldProps) => {
  const { isSecureText, icon, iconLabel, handleChangeText, handlePressRightIcon } = usePasswordInputField({
    onChangeText,
  })
  return (
    <InputField
      autoCapitalize="none"
      autoCorrect={false}
      secureTextEntry={isSecureText}
      rightIcon={icon}
      rightIconLabel={iconLabel}
      onPressRightIcon={handlePressRightIcon}
      {...rest}
      onChangeText={handleChangeText}
    />
  )
}
