import type { Contact } from '@/api'
import { ContactApi } from '@/api'
import { getCurrentAddress } from '@/services'
import { ContactActions, getContacts } from '@/store'
import { useAppStore } from '../io/useAppStore'
import { useIO } from '../io/useIO'
import { useContactIO } from './useContactIO'

type Given<Call extends (...given: never[]) => unknown> = Parameters<Call>[1]

interface NewAddress {
  address: Given<typeof ContactApi.createAddress>
  contact_id: number
}

interface AddressHistory {
  addresses: Given<typeof ContactApi.setAddresses>
  contact_id: number
}

const lines = ['street', 'street2', 'city', 'postcode', 'country', 'months_at_address'] as const

/** The address as a text for comparison. The platform may change capitals and blanks. */
const spell = (address: NewAddress['address']) =>
  lines
    .map((line) => address[line] ?? '')
    .join()
    .replace(/\s/g, '')
    .toLowerCase()

const getAddresses = (contacts: Contact[], contactId: number) =>
  contacts.find(({ id }) => id === contactId)?.addresses ?? []

export const useContactOperationsIO = () => {
  const { getState } = useAppStore()
  const { isIO, runIO, runOnceIO } = useIO()
  const { fetchContactsIO } = useContactIO()

  /** Adds an address. Sent twice, it would appear twice in the contact's history. */
  const createAddressIO = ({ address, contact_id }: NewAddress) =>
    runOnceIO(() => ContactApi.createAddress(contact_id, address), {
      kind: 'address',
      subject: contact_id,
      asked: spell(address),
      before: getAddresses(getContacts(getState()), contact_id).map(({ id }) => id),
      earlier: 'isAmended',
      look: async ({ asked, before }) => {
        const { result: contacts, error } = await fetchContactsIO({ showError: false })
        if (error) return { error }
        const current = getCurrentAddress(getAddresses(contacts, contact_id))
        const isMade = current && !before?.includes(current.id) && spell(current) === asked
        return { result: isMade || undefined }
      },
      pick: () => true as const,
      // Its id comes with the list.
      store: () => ContactActions.addAddress({ contactId: contact_id, address: { ...address, id: 0 } }),
      thenReload: fetchContactsIO,
    })

  /** Replaces the contact's whole history. */
  const setAddressesIO = ({ addresses, contact_id }: AddressHistory) =>
    runIO(() => ContactApi.setAddresses(contact_id, addresses), {
      thenReload: fetchContactsIO,
    })

  return { isIO, createAddressIO, setAddressesIO }
}
