import { useState } from 'react'
import { Locale } from '../../ui/input/locale'
import { findCountry } from './countries'

export const useDialCodes = (iso2: string) => {
  const [countryCode, setCountryCode] = useState(iso2)
  return { countryCode, setCountryCode, dialCode: findCountry(countryCode)?.dialCode ?? Locale.dialCode }
}
