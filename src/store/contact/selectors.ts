import { createAppSelector } from '../createAppSelector'
import type { RootState } from '../types'

export const getContacts = ({ contact }: RootState) => contact.items

/** The account holder. */
export const getOwner = createAppSelector(
  [getContacts],
  (contacts) => contacts.find(({ role }) => role === 'OWNER') ?? null,
)

export const getIdentityVerified = ({ contact }: RootState) =>
  Boolean(contact.isIdentityVerified || contact.areDocumentsVerified)
