import type { Contact } from '@/api'
import { ClientActions, ContactActions, stateAfter } from '@/store'
import { aClient, aContact } from '@/testing'
import { isAllowedISA, isAllowedSIPP } from './rights'

const uk = 2635167

test.each<[string, 'INDIVIDUAL' | 'SME', Partial<Contact> | undefined, boolean, boolean]>([
  ['a person aged 74', 'INDIVIDUAL', { age: 74, country_of_tax_residence: uk }, true, true],
  ['a person aged 75', 'INDIVIDUAL', { age: 75, country_of_tax_residence: uk }, true, false],
  ['a person of whom nothing is known yet', 'INDIVIDUAL', undefined, true, true],
  ['a person without a tax residence', 'INDIVIDUAL', { country_of_tax_residence: null }, true, true],
  ['a person taxed in Jersey', 'INDIVIDUAL', { country_of_tax_residence: 3042142 }, false, false],
  ['a business', 'SME', { country_of_tax_residence: uk }, false, false],
])('%s', (_, type, owner, isa, sipp) => {
  const state = stateAfter(
    ClientActions.setClient({ client: aClient({ type }) }),
    ContactActions.setContacts({ contacts: owner ? [aContact(owner)] : [] }),
  )
  expect([isAllowedISA(state), isAllowedSIPP(state)]).toEqual([isa, sipp])
})
