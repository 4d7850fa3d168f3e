import type { ClientAddress } from '@/api'
import { hasTaxResidenceFromUKTerritory } from '@/services'

/** An address while it is edited. Once the client has typed the time lived there, `years` and `months` hold it too. */
export type AddressDraft = Omit<ClientAddress, 'id' | 'is_current'> &
  Partial<Pick<ClientAddress, 'id' | 'is_current'>> & { years?: number; months?: number }

export const emptyAddress: AddressDraft = {
  street: '',
  street2: '',
  city: '',
  postcode: '',
  country: 0,
  months_at_address: 0,
}

export const maxYears = 99
export const maxMonths = 11

export const isWholeAddress = ({ street, city, postcode, years = 0, months = 0 }: AddressDraft) =>
  Boolean(street && city && postcode) && years <= maxYears && months <= maxMonths

export const isUKAddress = ({ country }: AddressDraft) => hasTaxResidenceFromUKTerritory(country)
