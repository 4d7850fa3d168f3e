import { ContactApi, isVerdict, noAnswer } from '@/api'
import { ContactActions, getOwner, loadContacts } from '@/store'
import { holdsFields } from '../io/holdsFields'
import { useAppStore } from '../io/useAppStore'
import type { Load } from '../io/useIO'
import { useIO } from '../io/useIO'

type ContactFields = Parameters<typeof ContactApi.createContact>[0]

/** The people of the account. */
export const useContactIO = () => {
  const { dispatch, getState } = useAppStore()
  const { isIO, runIO, runLoad, runOnceIO } = useIO()

  const fetchContactsIO = (load?: Load) => runLoad(loadContacts, undefined, load)

  /** Not by `runLoad`: a late list would keep the form busy that has been saved. */
  const reload = () => dispatch(loadContacts())

  const saveOwner = (fields: ContactFields) => {
    const owner = getOwner(getState())
    return owner ? ContactApi.updateContact(owner.id, fields) : ContactApi.createContact(fields)
  }

  /**
   * Creates the account's owner. When an earlier try or another device turns out to have done so, the owner is changed
   * instead, since there can be only one.
   */
  const createContactIO = (fields: ContactFields) =>
    runOnceIO(
      async () => {
        const isKnown = Boolean(getOwner(getState()))
        const response = await saveOwner(fields)
        if (isKnown || !(response.ok || isVerdict(response))) return response
        // The next page needs the owner, whom only the list names.
        await fetchContactsIO({ showError: false })
        if (!getOwner(getState())) return response.ok ? noAnswer : response
        return response.ok ? response : saveOwner(fields)
      },
      {
        kind: 'owner',
        asked: fields,
        earlier: 'isAmended',
        look: async ({ asked }) => {
          const { result: contacts, error } = await fetchContactsIO({ showError: false })
          if (error) return { error }
          const isMade = contacts.some((contact) => contact.role === 'OWNER' && holdsFields(contact, asked))
          return { result: isMade || undefined }
        },
        pick: () => true as const,
        thenReload: reload,
      },
    )

  const updateContactIO = ({ id, ...fields }: ContactFields & { id: number | string }) =>
    runIO(() => ContactApi.updateContact(Number(id), fields), {
      store: () => ContactActions.updateContact({ id: Number(id), ...fields }),
      thenReload: reload,
    })

  const changeEmailIO = (id: number, email: string) =>
    runIO(() => ContactApi.updateContact(id, { email }), {
      store: () => ContactActions.updateContact({ id, email }),
      thenReload: reload,
      lookAgain: async () => {
        const { result: contacts } = await fetchContactsIO({ showError: false })
        return contacts?.find((contact) => contact.id === id && contact.email === email)
      },
    })

  return { isIO, fetchContactsIO, createContactIO, updateContactIO, changeEmailIO }
}
