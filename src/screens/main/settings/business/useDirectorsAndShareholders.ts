/*
 * Merges the company's contacts and its controllers into one list of names and descriptions, and
 * reloads both on refresh.
 */
import type { Contact } from '@/api'
import { loadForPress, useAppSelector, useContactIO, useSignificantControlIO } from '@/hooks'
import { getAddressString, getCurrentAddress, getName } from '@/services'
import { getContacts, getCountries, getSignificantControls } from '@/store'

/**
 * The owner is tested first, so an owner who also has significant control is still the 'Main
 * applicant'.
 */
const getRole = ({ role, has_significant_control }: Contact) => {
  if (role === 'OWNER') return 'Main applicant'
  return has_significant_control ? 'This person has significant control over the company' : 'Director'
}

export const useDirectorsAndShareholders = () => {
  const contacts = useAppSelector(getContacts)
  const controllers = useAppSelector(getSignificantControls)
  const countries = useAppSelector(getCountries)
  const { isIO: isLoadingContacts, fetchContactsIO } = useContactIO()
  const { isIO: isLoadingControllers, fetchSignificantControlsIO } = useSignificantControlIO()

  // Puts one fact on each line. Without a phone that line is dropped, as it is for controllers,
  // who are passed without one.
  const describe = (role: string, addresses: Contact['addresses'], phone?: string | null) =>
    [
      role,
      `Address: ${getAddressString(getCurrentAddress(addresses ?? []), countries)}`,
      phone && `Tel: ${phone}`,
    ]
      .filter(Boolean)
      .join('\n')

  // Contacts come first. Nothing is merged by name, so someone in both lists appears twice.
  const persons = [
    ...contacts.map((contact) => ({
      name: getName(contact),
      description: describe(getRole(contact), contact.addresses, contact.phone),
    })),
    ...controllers.map(({ name, addresses }) => ({
      name,
      description: describe('A person or entity with significant control', addresses),
    })),
  ]

  const handleRefresh = () =>
    loadForPress(async (how) => {
      // The fetches run in turn; if this one throws, the contacts aren't fetched.
      await fetchSignificantControlsIO(how)
      await fetchContactsIO(how)
    })

  // Either flag counts, because one fetch ends before the other begins.
  return { persons, isRefreshing: isLoadingControllers || isLoadingContacts, handleRefresh }
}
