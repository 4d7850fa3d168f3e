export { getContacts, getFirstContact, getIdentityVerified, getOwner } from './selectors'
export { ContactActions, reducer } from './slice'
