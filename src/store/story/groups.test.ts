/*
 * Checks which story groups a client gets, by building the state from client, contact and
 * portfolio actions and reading it through getStoryGroups.
 */
import { aClient, aContact, aPortfolio } from '@/testing'
import { ClientActions } from '../client/slice'
import { ContactActions } from '../contact/slice'
import { PortfolioActions } from '../portfolio/slice'
import { stateAfter } from '../stateAfter'
import { getStoryGroups } from './groups'

const before = 'isa-promo-season-group-a'
const after = 'isa-promo-season-group-b'
const jersey = aContact({ country_of_tax_residence: 3042142 })

// The order of the checks shows in the rows with the same foreign contact: a new client still gets
// the first group, because registration is looked at before residence, while a registered one gets
// the common stories alone, paid in or not.
test.each([
  ['a business', aClient({ type: 'SME', state: 'NEW' }), aContact(), aPortfolio(), []],
  ['a new client, wherever they live', aClient({ state: 'NEW' }), jersey, aPortfolio(), [before]],
  ['a client abroad', aClient(), jersey, aPortfolio(), []],
  ['a client who has paid in', aClient(), aContact(), aPortfolio(), [after]],
  ['a client who has not', aClient(), aContact(), aPortfolio({ first_topup: null }), [before]],
])('%s gets the stories for them', (_, client, contact, portfolio, groups) => {
  const state = stateAfter(
    ClientActions.setClient({ client }),
    ContactActions.setContacts({ contacts: [contact] }),
    PortfolioActions.setPortfolios({ portfolios: [portfolio] }),
  )
  expect(getStoryGroups(state)).toEqual(['common', ...groups])
})
