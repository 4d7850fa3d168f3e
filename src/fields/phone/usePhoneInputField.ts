import { useEffect, useRef, useState } from 'react'
import { findCountry } from './countries'
import { layOutPhone } from './phoneMasks'

type PhoneInput = {
  /** The national number; the field follows typing only. */
  value?: string
  /** Two letters in lower case. */
  country: string
  /** Gets the national digits. */
  onChangeText?: (digits: string) => void
}

const toDigits = (text: string) => text.replace(/\D/g, '')

/** In the United Kingdom and on its islands the first 0 is for calls within the country. */
const toNational = (text: string, iso2: string) =>
  findCountry(iso2)?.dialCode === '44' ? toDigits(text).replace(/^0+/, '') : toDigits(text)

/** Who pastes or types the whole international number has the dial code twice: that makes it too long. */
const dropDialCode = (digits: string, iso2: string) => {
  const { dialCode = '' } = findCountry(iso2) ?? {}
  return digits.startsWith(dialCode) ? toNational(digits.slice(dialCode.length), iso2) : digits
}

/** The text after a change. Digits without a place in the mask are refused, but none that stands is cut. */
const typePhone = (shown: string, typed: string, iso2: string) => {
  const digits = toNational(typed, iso2)
  const laidOut = layOutPhone(digits, iso2)
  const places = toDigits(laidOut).length
  if (places === digits.length) return laidOut
  const before = toDigits(shown).length
  if (toDigits(typed).length < before) return digits
  const national = dropDialCode(digits, iso2)
  const whole = layOutPhone(national, iso2)
  if (toDigits(whole).length === national.length) return whole
  return before >= places ? shown : laidOut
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
    onChangeText?.(toDigits(next))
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
