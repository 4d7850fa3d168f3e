/*
 * Picks the story groups from the client's type, registration, tax residence and payments, in that
 * order, and the first check that settles it ends the search.
 */
import { hasTaxResidenceFromUK } from '@/services'
import { isClientIndividual, isClientRegistering } from '../client/predicates'
import { getClient } from '../client/selectors'
import { getOwner } from '../contact/selectors'
import { getPortfolios } from '../portfolio/selectors'
import type { RootState } from '../types'

const beforeFirstPayment = 'isa-promo-season-group-a'
const afterFirstPayment = 'isa-promo-season-group-b'

/** Whose stories this client sees on the dashboard. */
export const getStoryGroups = (state: RootState) => {
  const client = getClient(state)
  if (!isClientIndividual(client)) return ['common']
  // Must come before the residence check, or a new client abroad would lose this group.
  if (isClientRegistering(client)) return ['common', beforeFirstPayment]
  if (!hasTaxResidenceFromUK(getOwner(state)?.country_of_tax_residence)) return ['common']
  // One portfolio with a first top-up is enough; without portfolios the client counts as not
  // having paid in.
  const hasPaidIn = getPortfolios(state).some(({ first_topup }) => first_topup)
  return ['common', hasPaidIn ? afterFirstPayment : beforeFirstPayment]
}
