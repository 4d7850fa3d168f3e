/*
 * Turns an address as the look-up gives it into the address fields that the app uses for a client.
 */
import type { Country, FoundAddress } from '@/api'
import type { AddressFields } from '@/services'
import { findCountry } from '@/services'

/**
 * In small letters, because the country is lowered before it is compared.
 */
const partsOfUK = ['england', 'scotland', 'wales', 'northern ireland', 'channel islands']

/** "STOKE-ON-TRENT" reads "Stoke On Trent", "KING'S LYNN" "Kings Lynn". */
const toTitle = (town: string | null | undefined) =>
  (town ?? '')
    .normalize('NFD')
    .replace(/[\u0300-\u036f'’]/g, '')
    .toLowerCase()
    .split(/[^a-z0-9]+/)
    .filter(Boolean)
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ')

/**
 * A `country` of 0 means that none matched. With a `line_3`, the first two lines share `street`,
 * so that three lines fit into two fields.
 */
export const toClientAddress = (
  { line_1, line_2, line_3, post_town, country }: FoundAddress,
  postcode: string,
  countries: readonly Country[],
): AddressFields => {
  const name = partsOfUK.includes(country?.toLowerCase() ?? '') ? 'United Kingdom' : country
  return {
    street: line_3 ? `${line_1} ${line_2}` : line_1,
    street2: line_3 || line_2,
    city: toTitle(post_town),
    postcode,
    country: findCountry(countries, name)?.country_id ?? 0,
  }
}
