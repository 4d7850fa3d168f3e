export { getContacts, getFirstContact, getIdentityVerified, getOwner } from './selectors'
export type { ContactState } from './slice'
export { ContactActions, reducer } from './slice'
