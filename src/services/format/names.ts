/*
 * Builds a display name from the parts a contact has, in a fixed order, so that a missing part
 * leaves no gap.
 */
import type { Contact } from '@/api'

type Person = Partial<Pick<Contact, 'first_name' | 'middle_name' | 'last_name'>> | null

/**
 * Null, undefined and empty parts are dropped before joining, so no double space appears; with no
 * parts at all the result is ''.
 */
const join = (...names: (string | null | undefined)[]) => names.filter(Boolean).join(' ')

/** First and last name. */
export const getName = (person?: Person) => join(person?.first_name, person?.last_name)

export const getFullName = (person?: Person) =>
  join(person?.first_name, person?.middle_name, person?.last_name)
