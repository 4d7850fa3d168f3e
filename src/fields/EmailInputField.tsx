import type { InputFieldProps } from './inputField/InputField'
import { InputField } from './inputField/InputField'

/** Reports the address in lower case, without spaces around it. */
export const EmailInputField = ({ onChangeText, ...rest }: InputFieldProps) => (
  <InputField
    autoComplete="email"
    autoCorrect={false}
    keyboardType="email-address"
    autoCapitalize="none"
    {...rest}
    onChangeText={(text) => onChangeText?.(text.trim().toLowerCase())}
  />
)
