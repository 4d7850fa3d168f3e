import { useRef, useState } from 'react'
import type { TextInputHandle } from '@/device'
import { useTheme } from '@/theme'
import type { MoneyText } from '../money/moneyText'
import { toAmount, typeMoneyText } from '../money/moneyText'

/** Takes whole numbers of percent, from 0 to 100. A `value` that was set elsewhere can have decimals. */
type Percent = { value: number; onChange: (value: number) => void }

const maxPercents = 100

const write = (value: number | ''): MoneyText => ({ shown: String(value), isClosed: false })

export const usePercentField = ({ value, onChange }: Percent) => {
  const { colors } = useTheme().theme
  const inputRef = useRef<TextInputHandle>(null)
  const [isFocused, setIsFocused] = useState(false)
  const [typed, setTyped] = useState(() => write(value))
  // The typed text shows only while it matches `value`, which can also change from outside.
  const current = Number(typed.shown) === value ? typed : write(value)

  const step = (wanted: number) => {
    const next = Math.min(maxPercents, Math.max(0, wanted))
    if (next === value) return
    setTyped(write(next))
    onChange(next)
  }
  const handleChangePercent = (text: string) => {
    // As in whole pounds, 3.5 is 3 and never 35.
    const next = typeMoneyText(current, text, false)
    const percents = Math.min(maxPercents, Number(toAmount(next)))
    setTyped({ ...next, shown: next.shown && String(percents) })
    onChange(percents)
  }
  const handleFocus = () => {
    setIsFocused(true)
    if (value === 0) setTyped(write(''))
  }
  const handleBlur = () => {
    setIsFocused(false)
    setTyped(write(value))
  }

  return {
    maxPercents,
    inputRef,
    text: current.shown,
    handlePlus: () => step(Math.floor(value) + 1),
    handleMinus: () => step(Math.ceil(value) - 1),
    handleChangePercent,
    handleFocus,
    handleBlur,
    borderColor: isFocused ? colors.primary : colors.border,
  }
}
