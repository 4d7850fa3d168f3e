/*
 * Runs the quick start of a DIY portfolio from one ETF. The start and a report from SecurityScreen
 * go through the same check: without a portfolio the account is chosen first, and that choice
 * leads on to the creating screen; with one, the creating screen opens at once.
 */
import type { Journey } from '../engine/createFlow'
import { createFlow } from '../engine/createFlow'
import { completeOn, open } from '../engine/steps'
import { accountPart, chooseAccount } from '../parts/accountPart'
import { showCreated } from '../parts/afterCreation'
import { supportPart } from '../parts/supportPart'
import { cancelToETFRange } from './editDIYETFRangeFlow'

const cancel = ({ parameters: { cancelScreen } }: Journey) =>
  cancelScreen === 'ETFRangeScreen' ? cancelToETFRange : completeOn('Main', 'DashboardScreen')

const create = (journey: Journey) => {
  const { portfolioId, securityId, regulatoryType } = journey.parameters
  // `begin` doesn't check the ETF before asking for an account, so it is checked here; without one
  // the journey leaves as if cancelled.
  if (securityId == null) return cancel(journey)
  return open('QuickStartCreatingScreen', { portfolioId, securityId, regulatoryType })
}

/**
 * Only undefined asks for an account; a null id would go straight to `create`.
 */
const begin = (journey: Journey) =>
  journey.parameters.portfolioId === undefined ? chooseAccount(journey) : create(journey)

/** "Invest now": one ETF becomes a DIY portfolio, with the lump sum or the savings plan of the draft. */
export const editDIYQuickStartFlow = createFlow({
  name: 'portfolio-edit-diy-quick-start',
  needs: ['client', 'contacts'],
  start: begin,
  startsMidway: true,
  everywhere: { cancel },
  screens: {
    ...supportPart,
    SecurityScreen: begin,
    ...accountPart({
      onChosen: create,
      cancel,
      resume: {
        flowName: 'portfolio-edit-diy-quick-start',
        keeps: ['portfolioId', 'securityId', 'regulatoryType', 'cancelScreen'],
      },
    }),
    QuickStartCreatingScreen: showCreated('portfolio-edit-diy-quick-start', 'QuickStartCreatingScreen'),
  },
})
