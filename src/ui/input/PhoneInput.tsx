/*
 * Joins `Input` to the phone hook, which turns the value into the text shown for a country and
 * handles typing.
 */
import { usePhoneInputField } from '../../fields/phone/usePhoneInputField'
import type { InputProps } from './Input'
import { Input } from './Input'
import { Locale } from './locale'

type PhoneInputProps = InputProps & { country?: string }

/** Reports the digits of a national number. */
export const PhoneInput = ({
  value,
  onChangeText,
  country = Locale.countryCode,
  ...rest
}: PhoneInputProps) => {
  const { phoneValue, handleChangeText } = usePhoneInputField({ value, onChangeText, country })
  // The hook's value and handler stand after `rest`, so that a caller can replace only the
  // keyboard.
  return <Input keyboardType="numeric" {...rest} value={phoneValue} onChangeText={handleChangeText} />
}
