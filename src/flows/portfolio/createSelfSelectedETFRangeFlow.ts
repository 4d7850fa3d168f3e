import type { Journey } from '../engine'
import { createFlow, end, inOrder, open, tabAlone } from '../engine'
import {
  accountPart,
  chooseAccount,
  createSelfSelected,
  selfSelectedPart,
  showCreated,
  showPreset,
  supportPart,
} from '../parts'

const cancel = inOrder(end, tabAlone('ETFRangeScreen'))

const create = (journey: Journey) =>
  journey.parameters.regulatoryType ? createSelfSelected(journey) : open('RegulatoryTypeScreen')

/** A Morrowfold portfolio that the client has found in the ETF range. Its account is chosen last. */
export const createSelfSelectedETFRangeFlow = createFlow({
  name: 'portfolio-create-self-selected-etf-range',
  needs: ['client', 'contacts'],
  start: (journey) =>
    journey.parameters.presetId == null ? open('SelfSelectedScreen') : showPreset(journey),
  startsMidway: true,
  everywhere: { cancel },
  screens: {
    ...supportPart,
    ...selfSelectedPart,
    SelfSelectedTermsScreen: chooseAccount,
    ...accountPart({
      onChosen: create,
      cancel,
      resume: {
        flowName: 'portfolio-create-self-selected-etf-range',
        keeps: ['regulatoryType', 'presetId', 'cancelScreen'],
      },
    }),
    MarketplaceCreatingScreen: showCreated(
      'portfolio-create-self-selected-etf-range',
      'MarketplaceCreatingScreen',
    ),
  },
})
