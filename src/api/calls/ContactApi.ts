import { api } from '../client/api'
import { upload } from '../client/upload'
import type { Check, ClientAddress, Contact } from '../records/client'
import type { Id } from '../records/common'

type ContactFields = Partial<Omit<Contact, 'id' | 'role' | 'age'>>

/** The forms also send how long the contact has lived there. */
type NewAddress = Omit<ClientAddress, 'id'> & { years?: number; months?: number }

/** People of the account, and their identity checks. */
export const ContactApi = {
  getContacts: () => api.list.get<Contact[]>('/contacts/'),
  createContact: (fields: ContactFields) => api.recordIfAny.post<Contact>('/contacts/', fields),
  updateContact: (id: Id, fields: ContactFields) =>
    api.recordIfAny.patch<Contact>(`/contacts/${id}/`, fields),
  createAddress: (contactId: Id, address: NewAddress) =>
    api.recordIfAny.post<ClientAddress>(`/contacts/${contactId}/addresses/`, address),
  /** Replaces the whole history. */
  setAddresses: (contactId: Id, addresses: (NewAddress & { id?: Id })[]) =>
    api.listIfAny.put<ClientAddress[]>(`/contacts/${contactId}/addresses/`, addresses),
  uploadFile: (id: Id, field: 'document_selfie' | 'document_passport' | 'document_bill', uri: string) =>
    upload(api, 'post', `/contacts/${id}/files/`, { uri, part: field, getName: () => `${id}_${field}.jpg` }),
  confirmPhone: (phone: string) => api.post('/contacts/phone_confirmation/', { phone }),
  checkContact: (id: Id) => api.record.get<Check>(`/id_check/identity/status/${id}/`),
  startCheckDocumentContact: (id: Id) => api.post(`/id_check/documents/start/${id}/`),
  checkDocumentContact: (id: Id) => api.record.get<Check>(`/id_check/documents/status/${id}/`),
  /** A short-lived token for the identity-document service. */
  generateOnFidoToken: (id: Id) =>
    api.record.post<{ token: string }>(`/id_check/identity/generate_sdk_token/${id}/`, { referrer: '*' }),
}
