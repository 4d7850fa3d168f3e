import { allCountries } from 'country-telephone-data'
import parsePhone from 'libphonenumber-js/min'
import { Locale } from '../../ui/input/locale'

export type DialCountry = (typeof allCountries)[number]

export const findDialCountry = (iso2: string) => allCountries.find((country) => country.iso2 === iso2)

/** The country to show for a dial code that several countries share, when the number itself doesn't tell which. */
const mainCountries: Record<string, string> = {
  1: 'us',
  7: 'ru',
  39: 'it',
  44: 'gb',
  47: 'no',
  61: 'au',
  64: 'nz',
  212: 'ma',
  262: 're',
  290: 'sh',
  358: 'fi',
  500: 'fk',
  590: 'gp',
  599: 'cw',
  672: 'nf',
}

const findByDialCode = (dialCode: string) =>
  findDialCountry(mainCountries[dialCode] ?? '') ??
  allCountries.find((country) => country.dialCode === dialCode)

/** The country and the rest of an international number; one that can't be read is left whole. */
export const readPhone = (value = '') => {
  const phone = parsePhone(value)
  const country =
    phone && (findDialCountry(phone.country?.toLowerCase() ?? '') ?? findByDialCode(phone.countryCallingCode))
  const start = `+${country?.dialCode}`
  if (!country || !phone?.number.startsWith(start)) return { iso2: Locale.countryCode, number: value }
  return { iso2: country.iso2, number: phone.number.slice(start.length) }
}

/**
 * The number as the form keeps it, from its national digits or from "+" and all digits. Behind a dial code, most
 * countries leave out the 0 with which a call within them begins.
 */
export const toInternational = (digits: string, dialCode: string) => {
  const number = !digits || digits.startsWith('+') ? digits : `+${dialCode}${digits}`
  return parsePhone(number)?.number ?? number
}
