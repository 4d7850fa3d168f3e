/*
 * Joins `Input` to the money hook, which supplies the text shown and handles typing and blur. A
 * caller may replace the keyboard and the prefix, but not these.
 */
import { useMoneyInputField } from '../../fields/money/useMoneyInputField'
import type { InputProps } from './Input'
import { Input } from './Input'

type MoneyInputProps = Omit<InputProps, 'value'> & { value?: string | number | null; isFloat?: boolean }

export const MoneyInput = ({ value, onChangeText, onBlur, isFloat = false, ...rest }: MoneyInputProps) => {
  const { moneyValue, handleChangeText, handleBlur } = useMoneyInputField({ value, onChangeText, isFloat })
  return (
    <Input
      keyboardType="numeric"
      prefix="£"
      {...rest}
      value={moneyValue}
      onChangeText={handleChangeText}
      onBlur={(event) => {
        // The hook handles the blur before the caller hears of it.
        handleBlur()
        onBlur?.(event)
      }}
    />
  )
}
