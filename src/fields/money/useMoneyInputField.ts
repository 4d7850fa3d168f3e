import { useState } from 'react'
import { compare } from '@/services'
import type { MoneyText } from './moneyText'
import { formatMoneyText, toAmount, typeMoneyText } from './moneyText'

type MoneyInput = {
  value?: string | number | null
  /** Gets the amount as a decimal text without commas. */
  onChangeText?: (amount: string) => void
  /** Takes pence too. */
  isFloat?: boolean
}

export const useMoneyInputField = ({ value, onChangeText, isFloat = false }: MoneyInput) => {
  const shown = formatMoneyText(value, isFloat)
  const [money, setMoney] = useState<MoneyText & Pick<MoneyInput, 'value'>>({ value, shown, isClosed: false })

  // The field never shows another amount than its owner holds.
  const isOther = value !== undefined && compare(toAmount({ shown }), toAmount(money)) !== 0
  if (!Object.is(money.value, value) || isOther)
    setMoney(
      toAmount({ shown }) === toAmount(money) ? { ...money, value } : { value, shown, isClosed: false },
    )

  const handleChangeText = (typed: string) => {
    const next = typeMoneyText(money, typed, isFloat)
    setMoney({ ...next, value })
    onChangeText?.(toAmount(next))
  }
  /** Forgets a typed point or comma, so that typing starts afresh when the client comes back to the field. */
  const handleBlur = () =>
    setMoney({ value, shown: formatMoneyText(toAmount(money), isFloat), isClosed: false })

  return { moneyValue: money.shown, handleChangeText, handleBlur }
}
