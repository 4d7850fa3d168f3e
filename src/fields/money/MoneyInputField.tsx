import type { InputFieldProps } from '../inputField/InputField'
import { InputField } from '../inputField/InputField'
import { useMoneyInputField } from './useMoneyInputField'

type MoneyInputFieldProps = Omit<InputFieldProps, 'value'> & {
  value?: string | number | null
  /** Takes pence too. */
  isFloat?: boolean
}

/** An amount in pounds: thousands are grouped while typing, the form gets a plain decimal text. */
export const MoneyInputField = ({
  value,
  onChangeText,
  onBlur,
  isFloat = false,
  ...rest
}: MoneyInputFieldProps) => {
  const { moneyValue, handleChangeText, handleBlur } = useMoneyInputField({ value, onChangeText, isFloat })
  return (
    <InputField
      keyboardType="numeric"
      prefix="£"
      {...rest}
      value={moneyValue}
      onChangeText={handleChangeText}
      onBlur={(event) => {
        handleBlur()
        onBlur?.(event)
      }}
    />
  )
}
