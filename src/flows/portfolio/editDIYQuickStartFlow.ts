import type { FlowEntry } from '@/services'
import type { Journey } from '../engine'
import { completeOn, createFlow, open, start } from '../engine'
import { accountPart, chooseAccount, showCreated, supportPart } from '../parts'
import { cancelToETFRange } from './editDIYETFRangeFlow'

const cancel = ({ parameters: { cancelScreen } }: Journey) =>
  cancelScreen === 'ETFRangeScreen' ? cancelToETFRange : completeOn('Main', 'DashboardScreen')

const create = (journey: Journey) => {
  const { portfolioId, securityId, regulatoryType } = journey.parameters
  if (securityId == null) return cancel(journey)
  return open('QuickStartCreatingScreen', { portfolioId, securityId, regulatoryType })
}

const begin = (journey: Journey) =>
  journey.parameters.portfolioId === undefined ? chooseAccount(journey) : create(journey)

/**
 * The client has gone back to the ETF's page and chosen something else there. That belongs to the journey of the
 * page: taken for a start, "Add to portfolio" would give the whole portfolio to this ETF.
 */
const handBack = ({ event, parameters: { portfolioId, securityId, collectionId } }: Journey) =>
  start({
    flowName: 'portfolio-edit-diy-etf-range',
    ...({ screen: 'SecurityScreen', event } as FlowEntry),
    parameters: { portfolioId, securityId, collectionId },
  })

/** "Invest now": one ETF becomes a DIY portfolio, with the lump sum or the savings plan of the draft. */
export const editDIYQuickStartFlow = createFlow({
  name: 'portfolio-edit-diy-quick-start',
  needs: ['client', 'contacts'],
  start: begin,
  startsMidway: true,
  everywhere: { cancel },
  screens: {
    ...supportPart,
    SecurityScreen: (journey) => (journey.event === '' ? begin(journey) : handBack(journey)),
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
