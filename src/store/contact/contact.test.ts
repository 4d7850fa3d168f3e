import { aContact } from '@/testing'
import { stateAfter } from '../stateAfter'
import { getOwner } from './selectors'
import { ContactActions } from './slice'

const director = aContact({ id: 1, role: 'DIRECTOR' })
const owner = aContact({ id: 2 })

test('the owner is found among the people of a business', () => {
  expect(getOwner(stateAfter(ContactActions.setContacts({ contacts: [director, owner] })))).toBe(owner)
  expect(getOwner(stateAfter(ContactActions.setContacts({ contacts: [director] })))).toBeNull()
})

test('a changed contact replaces no other', () => {
  const contacts = [director, owner]
  const change = (id: number) =>
    stateAfter(
      ContactActions.setContacts({ contacts }),
      ContactActions.updateContact(aContact({ id, first_name: 'Zoe' })),
    ).contact.items.map((contact) => [contact.id, contact.first_name])
  expect(change(2)).toEqual([
    [1, 'Anna'],
    [2, 'Zoe'],
  ])
  expect(change(3)).toEqual([
    [1, 'Anna'],
    [2, 'Anna'],
  ])
})
