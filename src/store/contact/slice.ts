import type { PayloadAction } from '@reduxjs/toolkit'
import { createSlice } from '@reduxjs/toolkit'
import type { ClientAddress, Contact } from '@/api'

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

const slice = createSlice({
  name: 'contact',
  initialState,
  reducers: {
    setContacts: (state, { payload }: PayloadAction<{ contacts: Contact[] }>) => {
      state.items = payload.contacts
    },
    updateContact: (state, { payload }: PayloadAction<Partial<Contact> & Pick<Contact, 'id'>>) => {
      const contact = state.items.find(({ id }) => id === payload.id)
      if (contact) Object.assign(contact, payload)
    },
    /** The new address becomes the current one. */
    addAddress: (state, { payload }: PayloadAction<{ contactId: number; address: ClientAddress }>) => {
      const contact = state.items.find(({ id }) => id === payload.contactId)
      if (!contact) return
      const former = contact.addresses.filter(({ id }) => id !== payload.address.id)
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
