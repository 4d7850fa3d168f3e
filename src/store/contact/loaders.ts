import { ContactApi } from '@/api'
import { createLoader } from '../loader'
import { ContactActions } from './slice'

export const loadContacts = createLoader(() => ({
  call: ContactApi.getContacts,
  store: (contacts) => ContactActions.setContacts({ contacts }),
}))
