import { useEffect, useRef, useState } from 'react'
import { layOutPhone } from './phoneMasks'
import { readTypedPhone, toDigits, toNational, typePhone } from './typePhone'

type PhoneInput = {
  /** The national number at the start. The field doesn't follow later changes of it. */
  value?: string
  /** Two letters in lower case. */
  country: string
  /** Gets the national digits, or "+" and all digits of a number that came with another dial code. */
  onChangeText?: (digits: string) => void
}

export const usePhoneInputField = ({ value = '', country, onChangeText }: PhoneInput) => {
  const [phoneValue, setPhoneValue] = useState(() => {
    const laidOut = layOutPhone(toNational(value, country), country)
    // A value that isn't a number of this country is shown unchanged.
    return toDigits(laidOut) === value ? laidOut : value
  })
  const handleChangeText = (typed: string) => {
    const next = typePhone(phoneValue, typed, country)
    setPhoneValue(next)
    onChangeText?.(readTypedPhone(next, country))
  }

  const lastCountry = useRef<string>(undefined)
  useEffect(() => {
    // Only a change of country reads the number anew: opening the field must not change it.
    if (lastCountry.current) handleChangeText(phoneValue)
    else if (!value) onChangeText?.('')
    lastCountry.current = country
  }, [country])

  return { phoneValue, handleChangeText }
}
