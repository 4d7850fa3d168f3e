import type { ClientAddress, Contact } from '@/api'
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

/**
 * An address stands until the list comes: what the answer tells of it, and for the rest what was sent. Its id may be
 * missing so long.
 */
const toHeld = (sent?: Partial<ClientAddress>, answered?: Partial<ClientAddress>) =>
  ({ ...sent, ...answered }) as ClientAddress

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
        return {
          result: current && !before?.includes(current.id) && spell(current) === asked ? current : undefined,
        }
      },
      store: (answered) =>
        ContactActions.addAddress({ contactId: contact_id, address: toHeld(address, answered) }),
      thenReload: fetchContactsIO,
    })

  /** Replaces the contact's whole history. */
  const setAddressesIO = ({ addresses, contact_id }: AddressHistory) =>
    runIO(() => ContactApi.setAddresses(contact_id, addresses), {
      store: (answered) =>
        ContactActions.setAddresses({
          contactId: contact_id,
          addresses: (answered ?? addresses).map((address, place) => toHeld(addresses[place], address)),
        }),
      thenReload: fetchContactsIO,
    })

  return { isIO, createAddressIO, setAddressesIO }
}
