import type { ClientAddress, Country } from '@/api'

/** An address as forms hold it; one of a contact also tells whether the client lives there now. */
export type AddressFields = Pick<ClientAddress, 'street' | 'street2' | 'city' | 'postcode' | 'country'> &
  Partial<Pick<ClientAddress, 'is_current'>>

export const findCountry = (countries: readonly Country[], name?: string | null) =>
  name ? countries.find(({ country }) => country.toLowerCase() === name.toLowerCase()) : undefined

/** The whole address on one line. */
export const getAddressString = (
  address: Partial<AddressFields> | null | undefined,
  countries: readonly Country[] = [],
) => {
  if (!address) return ''
  const country = countries.find(({ country_id }) => country_id === address.country)?.country
  return [address.street, address.street2, address.city, country, address.postcode].filter(Boolean).join(', ')
}

export const getCurrentAddress = <Entry extends Partial<AddressFields>>(addresses: readonly Entry[]) =>
  addresses.find(({ is_current }) => is_current) ?? null
