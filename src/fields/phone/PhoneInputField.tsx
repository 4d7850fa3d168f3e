/*
 * Wraps the general input field with the state of a phone number that is grouped for one country.
 */
import { Locale } from '../../ui/input/locale'
import type { InputFieldProps } from '../inputField/InputField'
import { InputField } from '../inputField/InputField'
import { usePhoneInputField } from './usePhoneInputField'

type PhoneInputFieldProps = InputFieldProps & { country?: string }

/** A national number, grouped while it is typed. */
export const PhoneInputField = ({
  value,
  onChangeText,
  country = Locale.countryCode,
  ...rest
}: PhoneInputFieldProps) => {
  // The input shows the hook's own text, not the value prop, which counts only at the start.
  const { phoneValue, handleChangeText } = usePhoneInputField({ value, onChangeText, country })
  return (
    <InputField
      keyboardType="numeric"
      autoComplete="tel-national"
      {...rest}
      value={phoneValue}
      onChangeText={handleChangeText}
    />
  )
}
