import { ContactApi } from '@/api'
import { ContactActions } from '@/store'
import { useIO } from '../io/useIO'

type ContactFields = Parameters<typeof ContactApi.createContact>[0]

/** The people of the account. */
export const useContactIO = () => {
  const { isIO, runIO } = useIO()

  const fetchContactsIO = () =>
    runIO(ContactApi.getContacts, { store: (contacts) => ContactActions.setContacts({ contacts }) })

  const createContactIO = (fields: ContactFields) =>
    runIO(() => ContactApi.createContact(fields), { thenReload: fetchContactsIO })

  const updateContactIO = ({ id, ...fields }: ContactFields & { id: number | string }) =>
    runIO(() => ContactApi.updateContact(Number(id), fields), { thenReload: fetchContactsIO })

  return { isIO, fetchContactsIO, createContactIO, updateContactIO }
}
