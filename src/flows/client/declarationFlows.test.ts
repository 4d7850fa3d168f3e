/*
 * Puts the same client and contact before both declaration flows and compares their first steps,
 * so each row shows where the rules for an ISA and for a pension part.
 */
import type { Client, Contact } from '@/api'
import { ClientActions, ContactActions, stateAfter } from '@/store'
import { aClient, aContact } from '@/testing'
import { answerStart } from '../engine/createFlow'
import type { Step } from '../engine/steps'
import { complete, open, start } from '../engine/steps'
import { isaDeclarationFlow } from './isaDeclarationFlow'
import { sippDeclarationFlow } from './sippDeclarationFlow'

const germany = 2921044
const registration = start({
  flowName: 'client-registration',
  parameters: { from: 'sipp', nextFlow: { flowName: 'client-sipp-declaration' } },
})

// Empty overrides leave the test client approved. A newcomer may open the ISA declaration at once
// but has to register for the pension, while age 75 rules out only the pension.
test.each<[string, Partial<Client>, Partial<Contact>, Step, Step]>([
  ['an approved client', {}, {}, open('ISADeclarationScreen'), open('SIPPDeclarationScreen')],
  ['a newcomer', { state: 'NEW' }, {}, open('ISADeclarationScreen'), registration],
  ['a client of 75', {}, { age: 75 }, open('ISADeclarationScreen'), complete],
  ['a client taxed abroad', {}, { country_of_tax_residence: germany }, complete, complete],
  ['a business', { type: 'SME' }, {}, complete, complete],
])('the declarations of %s', (_, client, owner, isa, sipp) => {
  const state = stateAfter(
    ClientActions.setClient({ client: aClient(client) }),
    ContactActions.setContacts({ contacts: [aContact(owner)] }),
  )
  const journey = { parameters: {}, state, event: '' as const }
  expect(answerStart(isaDeclarationFlow, journey)).toEqual(isa)
  expect(answerStart(sippDeclarationFlow, journey)).toEqual(sipp)
})
