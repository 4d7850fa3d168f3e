import type { PayloadAction } from '@reduxjs/toolkit'
import { createSlice } from '@reduxjs/toolkit'
import type { ClientAddress, Contact } from '@/api'
import { withPart } from '../withEntry'

interface ContactState {
  /** The account holder and, for a business, its directors and shareholders. */
  items: Contact[]
  /** The identity check of the registration has passed. */
  isIdentityVerified: boolean
  /** The photos of an identity document have passed their check, whatever the other one says of changed details. */
  areDocumentsVerified: boolean
}

const initialState: ContactState = {
  items: [],
  isIdentityVerified: false,
  areDocumentsVerified: false,
}

const isOwner = ({ role }: Contact) => role === 'OWNER'

const slice = createSlice({
  name: 'contact',
  initialState,
  reducers: {
    setContacts: (state, { payload }: PayloadAction<{ contacts: Contact[] }>) => {
      // An account never loses its owner: a list without one is older than the answer that has told of them.
      const isOwned = payload.contacts.some(isOwner)
      state.items = isOwned ? payload.contacts : [...state.items.filter(isOwner), ...payload.contacts]
    },
    /** Also adds one whom a change has made. */
    updateContact: (state, { payload }: PayloadAction<Partial<Contact> & Pick<Contact, 'id'>>) => {
      state.items = withPart(state.items, payload)
    },
    setAddresses: (state, { payload }: PayloadAction<{ contactId: number; addresses: ClientAddress[] }>) => {
      const contact = state.items.find(({ id }) => id === payload.contactId)
      if (contact) contact.addresses = payload.addresses
    },
    /** The new address becomes the current one. */
    addAddress: (state, { payload }: PayloadAction<{ contactId: number; address: ClientAddress }>) => {
      const contact = state.items.find(({ id }) => id === payload.contactId)
      if (!contact) return
      // Those that were just sent may all lack an id until the list comes.
      const former = (contact.addresses ?? []).filter(({ id }) => !id || id !== payload.address.id)
      contact.addresses = [payload.address, ...former.map((address) => ({ ...address, is_current: false }))]
    },
    setIdentityVerified: (state, { payload }: PayloadAction<{ isIdentityVerified: boolean }>) => {
      state.isIdentityVerified = payload.isIdentityVerified
    },
    setDocumentsVerified: (state) => {
      state.areDocumentsVerified = true
    },
  },
})

export const ContactActions = slice.actions
export const reducer = slice.reducer
