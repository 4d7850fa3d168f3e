import { useEffect, useRef, useState } from 'react'
import { layOutPhone } from './phoneMasks'
import { readTypedPhone, toDigits, toNational, typePhone } from './typePhone'

type PhoneInput = {
  /** The national number; the field follows typing only. */
  value?: string
  /** Two letters in lower case. */
  country: string
  /** Gets the national digits, or "+" and all digits of a number that came with another dial code. */
  onChangeText?: (digits: string) => void
}

export const usePhoneInputField = ({ value = '', country, onChangeText }: PhoneInput) => {
  const [phoneValue, setPhoneValue] = useState(() => {
    const laidOut = layOutPhone(toNational(value, country), country)
    // What is no number of this country stands as it is.
    return toDigits(laidOut) === value ? laidOut : value
  })
  const handleChangeText = (typed: string) => {
    const next = typePhone(phoneValue, typed, country)
    setPhoneValue(next)
    onChangeText?.(readTypedPhone(next, country))
  }

  const lastCountry = useRef<string>(undefined)
  useEffect(() => {
    // A field that is only opened never changes a number.
    if (lastCountry.current) handleChangeText(phoneValue)
    else if (!value) onChangeText?.('')
    lastCountry.current = country
  }, [country])

  return { phoneValue, handleChangeText }
}
