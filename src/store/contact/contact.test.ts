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

test('a change is laid over its contact alone, and adds one whom it has made', () => {
  const contacts = [director, owner]
  const change = (id: number) =>
    stateAfter(
      ContactActions.setContacts({ contacts }),
      ContactActions.updateContact({ id, first_name: 'Zoe' }),
    ).contact.items.map((contact) => [contact.id, contact.first_name, contact.role])
  expect(change(2)).toEqual([
    [1, 'Anna', 'DIRECTOR'],
    [2, 'Zoe', 'OWNER'],
  ])
  expect(change(3)).toEqual([
    [1, 'Anna', 'DIRECTOR'],
    [2, 'Anna', 'OWNER'],
    [3, 'Zoe', undefined],
  ])
})
