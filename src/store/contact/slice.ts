import type { PayloadAction } from '@reduxjs/toolkit'
import { createSlice } from '@reduxjs/toolkit'
import type { Contact } from '@/api'

export interface ContactState {
  /** The account holder and, for a business, its directors and shareholders. */
  items: Contact[]
  /** The identity check of the registration has passed. */
  isIdentityVerified: boolean
}

const initialState: ContactState = { items: [], isIdentityVerified: false }

const slice = createSlice({
  name: 'contact',
  initialState,
  reducers: {
    setContacts: (state, { payload }: PayloadAction<{ contacts: Contact[] }>) => {
      state.items = payload.contacts
    },
    updateContact: (state, { payload }: PayloadAction<Contact>) => {
      state.items = state.items.map((contact) => (contact.id === payload.id ? payload : contact))
    },
    setIdentityVerified: (state, { payload }: PayloadAction<{ isIdentityVerified: boolean }>) => {
      state.isIdentityVerified = payload.isIdentityVerified
    },
    reset: () => initialState,
  },
})

export const ContactActions = slice.actions
export const reducer = slice.reducer
