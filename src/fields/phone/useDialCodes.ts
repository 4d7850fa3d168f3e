/*
 * Holds the chosen country and looks up its dial code, with the locale's for an unknown country.
 */
import { useState } from 'react'
import { Locale } from '../../ui/input/locale'
import { findDialCountry } from './countries'

export const useDialCodes = (iso2: string) => {
  const [countryCode, setCountryCode] = useState(iso2)
  return { countryCode, setCountryCode, dialCode: findDialCountry(countryCode)?.dialCode ?? Locale.dialCode }
}
