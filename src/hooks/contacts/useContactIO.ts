import { differenceInYears } from 'date-fns/differenceInYears'
import type { Contact } from '@/api'
import { ContactApi, isVerdict, noAnswer } from '@/api'
import { convertToDate } from '@/services'
import { ContactActions, getOwner, loadContacts } from '@/store'
import { findMade } from '../io/findMade'
import { holdsFields } from '../io/holdsFields'
import { useAppStore } from '../io/useAppStore'
import type { Load } from '../io/useIO'
import { useIO } from '../io/useIO'

type ContactFields = Parameters<typeof ContactApi.createContact>[0]

const isOwner = ({ role }: Contact) => role === 'OWNER'

/** Stands until the list comes: what the answer tells of the contact, and for the rest what was sent. */
const keepContact = (id: number, sent: ContactFields, answered?: Partial<Contact>) =>
  ContactActions.updateContact({
    ...sent,
    ...(sent.birthday && { age: differenceInYears(new Date(), convertToDate(sent.birthday)) }),
    ...answered,
    id,
  })

/** The people of the account. */
export const useContactIO = () => {
  const { dispatch, getState } = useAppStore()
  const { isIO, runIO, runLoad, runOnceIO } = useIO()

  const fetchContactsIO = (load?: Load) => runLoad(loadContacts, undefined, load)

  /** Not by `runLoad`: a late list would keep the form busy that has been saved. */
  const reload = () => dispatch(loadContacts())

  /**
   * Creates the account's owner. When an earlier try or another device turns out to have done so, the owner is changed
   * instead, since there can be only one.
   */
  const createContactIO = (fields: ContactFields) => {
    /** The list has come since, so it needn't be loaded again. */
    let isListed = false
    const save = async () => {
      const owner = getOwner(getState())
      if (owner) return ContactApi.updateContact(owner.id, fields)
      const response = await ContactApi.createContact(fields)
      if (response.ok ? response.data : !isVerdict(response)) return response
      // Only the list tells who was made, or whether there has been an owner before. The next page can't do without.
      const load = () => fetchContactsIO({ showError: false })
      if (!response.ok) {
        const owned = (await load()).result?.find(isOwner)
        return owned ? ContactApi.updateContact(owned.id, fields) : response
      }
      const made = await findMade(load, isOwner)
      isListed = Boolean(made)
      return made ? { ...response, data: made } : noAnswer
    }

    return runOnceIO(save, {
      kind: 'owner',
      asked: fields,
      earlier: 'isAmended',
      look: async ({ asked }) => {
        const { result: contacts, error } = await fetchContactsIO({ showError: false })
        if (error) return { error }
        return {
          result: contacts.find((contact) => isOwner(contact) && holdsFields(contact, asked)),
        }
      },
      store: (answered?: Partial<Contact>) => {
        const id = answered?.id ?? getOwner(getState())?.id
        return id ? keepContact(id, fields, { role: 'OWNER', ...answered }) : []
      },
      thenReload: async () => isListed || reload(),
    })
  }

  const updateContactIO = ({ id, ...fields }: ContactFields & { id: number | string }) =>
    runIO(() => ContactApi.updateContact(Number(id), fields), {
      store: (answered) => keepContact(Number(id), fields, answered),
      thenReload: reload,
    })

  const changeEmailIO = (id: number, email: string) =>
    runIO(() => ContactApi.updateContact(id, { email }), {
      store: (answered) => keepContact(id, { email }, answered),
      thenReload: reload,
      lookAgain: async () => {
        const { result: contacts } = await fetchContactsIO({ showError: false })
        return contacts?.find((contact) => contact.id === id && contact.email === email)
      },
    })

  return { isIO, fetchContactsIO, createContactIO, updateContactIO, changeEmailIO }
}
