import phoneMasks from 'countries-phone-masks'
import { formatByPattern } from '@/services'
import { findDialCountry } from './countries'

// A country has one mask or several, which the package's types don't say.
const masks = phoneMasks as { iso: string; mask: string | string[] }[]

const defaultMask = '### ###-##-##'

/** For countries whose mask in the package groups the digits as nobody there writes them. */
const ownMasks: Record<string, string> = {
  GB: '#### ######',
  GG: '#### ######',
  IM: '#### ######',
  JE: '#### ######',
}

const count = (mask: string) => mask.split('#').length - 1

const getMask = (digits: string, iso2: string) => {
  const iso = iso2.toUpperCase()
  // The masks of the smaller countries of North America repeat the area code, which is in their dial code.
  if (findDialCountry(iso2)?.dialCode.match(/^1\d{3}$/)) return '###-####'
  const mask = ownMasks[iso] ?? masks.find((row) => row.iso === iso)?.mask ?? defaultMask
  if (typeof mask === 'string') return mask
  return mask.find((pattern) => count(pattern) >= digits.length) ?? mask.at(-1) ?? defaultMask
}

/** Groups the digits of a national number as its country does; what has no place there is left out. */
export const layOutPhone = (digits: string, iso2: string) =>
  formatByPattern(digits, getMask(digits, iso2).replaceAll('#', '9'))
