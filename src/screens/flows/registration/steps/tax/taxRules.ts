import type { Contact, Country } from '@/api'
import { hasTaxResidenceFromUK } from '@/services'
import { nicTitles } from './nicTitles'

export const identifiers = [
  'national_insurance_number',
  'national_client_identifier',
  'passport_number',
] as const

export type Identifier = (typeof identifiers)[number]

export interface TaxForm extends Partial<Record<Identifier, string>> {
  /** Ids of countries; `unchosen` for an entry that has none yet. */
  citizenship: number[]
  residence_id?: number
}

export const unchosen = 0

export const toTaxForm = (owner: Contact | null, countries: readonly Country[]): TaxForm => {
  const isKnown = (id?: number | null): id is number => countries.some(({ country_id }) => country_id === id)
  const citizenship = owner?.nationalities?.filter(isKnown) ?? []
  const residence = owner?.country_of_tax_residence
  return {
    citizenship: citizenship.length > 0 ? citizenship : [unchosen],
    residence_id: isKnown(residence) ? residence : undefined,
    ...Object.fromEntries(identifiers.map((name) => [name, owner?.[name] ?? undefined])),
  }
}

const isUKCitizen = ({ citizenship }: TaxForm) => citizenship.some(hasTaxResidenceFromUK)

/** The labels of the numbers that are asked for with these countries. */
export const getAskedIdentifiers = (form: TaxForm): Partial<Record<Identifier, string>> => {
  const [first = unchosen] = form.citizenship
  const title = isUKCitizen(form) || first === unchosen ? null : nicTitles[first]
  const isInsured = isUKCitizen(form) || hasTaxResidenceFromUK(form.residence_id)
  return {
    ...(isInsured && { national_insurance_number: 'UK National Insurance number' }),
    ...(title && { national_client_identifier: title }),
    ...(title === undefined && { passport_number: 'Passport number' }),
  }
}

const insuranceNumber = /^(?!BG|GB|KN|NK|NT|TN|ZZ)(?![DFIQUV])[A-Z](?![DFIOQUV])[A-Z]\d{6}[A-D]$/i

export const hasCorrectNIN = (typed: string) => insuranceNumber.test(typed.replace(/\s/g, ''))

const getNationalities = ({ citizenship }: TaxForm) => citizenship.filter((id) => id !== unchosen)

/**
 * What is sent. A number goes only when it differs from one of the `known` forms: the one that the page began with,
 * and what the platform holds by now.
 */
export const getTaxChanges = (form: TaxForm, known: TaxForm[]) => {
  const isChanged = (name: Identifier) => known.some((each) => each[name] !== form[name])
  const nationalities = getNationalities(form)
  const insurance = getAskedIdentifiers(form).national_insurance_number
    ? form.national_insurance_number
    : null
  const foreignNumber = form.national_client_identifier || form.passport_number
  // The identifier belongs to a citizenship: with another one it is worked out anew, though nothing was typed.
  const isIdentifierChanged =
    known.some((each) => `${getNationalities(each)}` !== `${nationalities}`) ||
    (foreignNumber
      ? isChanged('national_client_identifier') || isChanged('passport_number')
      : isChanged('national_insurance_number'))
  return {
    country_of_tax_residence: form.residence_id,
    nationalities,
    ...(isChanged('national_insurance_number') && { national_insurance_number: insurance }),
    ...(isChanged('passport_number') && { passport_number: form.passport_number }),
    ...(isIdentifierChanged && {
      national_client_identifier: foreignNumber || (isUKCitizen(form) ? insurance : null),
    }),
  }
}
