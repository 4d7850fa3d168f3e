/*
 * Keeps the typed text in its own state and hands the owner the backend form of it after each
 * change.
 */
import { useState } from 'react'
import { formatByPattern, formatDate, formatDateToBackend } from '@/services'
import type { InputProps } from './Input'
import { Input } from './Input'

/** A typed day: shown as "01/02/2020", reported as "2020-02-01" once it is one. */
export const DateInput = ({ value, onChangeText, ...rest }: InputProps) => {
  // `value` is read at the first render only; from then on the typed text leads.
  const [text, setText] = useState(() => formatDate(value))
  const handleChangeText = (typed: string) => {
    // Slashes from the last layout are dropped first, so that "01/02/2020" is laid out again from
    // 01022020.
    const next = formatByPattern(typed.replace(/\D/g, ''), 'dd/MM/yyyy')
    setText(next)
    onChangeText?.(formatDateToBackend(next))
  }
  return (
    <Input
      keyboardType="numeric"
      placeholder="DD/MM/YYYY"
      {...rest}
      value={text}
      onChangeText={handleChangeText}
    />
  )
}
