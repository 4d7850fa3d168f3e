import type { ClientAddress, Contact } from '../../src/api/records/client'
import type { Day } from '../../src/api/records/common'
import { yearOf } from '../days'

export const UNITED_KINGDOM = 2635167

export const ageOn = (today: Day, birthday: Day) =>
  yearOf(today) - yearOf(birthday) - (today.slice(5) < birthday.slice(5) ? 1 : 0)

export const blankAddress: Omit<ClientAddress, 'id'> = {
  street: '',
  street2: '',
  city: '',
  postcode: '',
  country: UNITED_KINGDOM,
  months_at_address: 0,
  is_current: false,
}

/** A person of whom nothing is known yet. */
export const blankContact: Omit<Contact, 'id' | 'role'> = {
  has_significant_control: false,
  first_name: '',
  middle_name: '',
  last_name: '',
  birthday: '1900-01-01',
  gender: 'MALE',
  age: 0,
  email: '',
  email_verified: false,
  phone: null,
  phone_verified: false,
  country_of_tax_residence: null,
  nationalities: [],
  national_insurance_number: null,
  national_client_identifier: null,
  passport_number: null,
  addresses: [],
  document_selfie_filled: false,
  document_passport_filled: false,
  document_bill_filled: false,
}
