import { isSupportedCountry, validatePhoneNumberLength } from 'libphonenumber-js/min'
import { findDialCountry } from './countries'
import { layOutPhone } from './phoneMasks'

export const toDigits = (text: string) => text.replace(/\D/g, '')

const getDialCode = (iso2: string) => findDialCountry(iso2)?.dialCode ?? ''

/** In the United Kingdom and on its islands the first 0 is for calls within the country. */
export const toNational = (text: string, iso2: string) =>
  getDialCode(iso2) === '44' ? toDigits(text).replace(/^0+/, '') : toDigits(text)

/** The digits behind "+" or "00". Without one of these a number has no dial code, even if it begins like one. */
const readInternational = (text: string) => text.replace(/[^+\d]/g, '').match(/^(?:\+|00)(.*)/)?.[1]

/** Goes by the real lengths of a country's numbers: many masks are too short, and have no place for a first 0. */
const isTooLong = (digits: string, iso2: string) => {
  const iso = iso2.toUpperCase()
  return (
    validatePhoneNumberLength(`+${getDialCode(iso2)}${digits}`) === 'TOO_LONG' &&
    (!isSupportedCountry(iso) || validatePhoneNumberLength(digits, iso) === 'TOO_LONG')
  )
}

const typeNational = (shown: string, typed: string, iso2: string) => {
  const digits = toNational(typed, iso2)
  const laidOut = layOutPhone(digits, iso2)
  if (toDigits(laidOut) === digits) return laidOut
  const isOneMore = digits.length === toDigits(shown).length + 1
  return isOneMore && isTooLong(digits, iso2) ? shown : digits
}

/**
 * The text after a change. A single key too many is refused, but a longer text is never cut to fit: what is left
 * could be somebody else's number.
 */
export const typePhone = (shown: string, typed: string, iso2: string) => {
  // The next key tells whether this begins "00".
  if (typed === '0') return typed
  const international = readInternational(typed)
  if (international === undefined) return typeNational(shown, typed, iso2)
  const digits = toDigits(international)
  const dialCode = getDialCode(iso2)
  if (digits.startsWith(dialCode)) return typeNational('', digits.slice(dialCode.length), iso2)
  // The dial code isn't whole yet, or is another country's.
  return `${typed.includes('+') ? '+' : '00'}${digits}`
}

/** The national digits of what is shown; of another country's number, "+" and all digits. */
export const readTypedPhone = (shown: string, iso2: string) => {
  const international = readInternational(shown)
  if (international !== undefined) return international && `+${toDigits(international)}`
  // The dial codes of the smaller countries of North America hold their area code.
  const areaCode = getDialCode(iso2).match(/^1(\d{3})$/)?.[1]
  const digits = toNational(shown, iso2)
  return (areaCode && digits.match(`^1?${areaCode}(\\d{7})$`)?.[1]) || digits
}
