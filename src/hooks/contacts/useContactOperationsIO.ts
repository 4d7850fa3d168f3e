import { ContactApi } from '@/api'
import { ContactActions } from '@/store'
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

export const useContactOperationsIO = () => {
  const { isIO, runIO } = useIO()
  const { fetchContactsIO } = useContactIO()

  const createAddressIO = ({ address, contact_id }: NewAddress) =>
    runIO(() => ContactApi.createAddress(contact_id, address), {
      store: (made) => ContactActions.addAddress({ contactId: contact_id, address: made }),
      thenReload: fetchContactsIO,
    })

  /** Replaces the contact's whole history. */
  const setAddressesIO = ({ addresses, contact_id }: AddressHistory) =>
    runIO(() => ContactApi.setAddresses(contact_id, addresses), {
      store: (held) => ContactActions.setAddresses({ contactId: contact_id, addresses: held }),
      thenReload: fetchContactsIO,
    })

  return { isIO, createAddressIO, setAddressesIO }
}
