import { dashboard } from '@/services'
import { createFlow, end, inOrder, resetTo, showAlone } from '../engine'
import { createSelfSelected, selfSelectedPart, showCreated } from '../parts'

const cancel = inOrder(end, resetTo(dashboard))

/** A Morrowfold portfolio for a client who has chosen its account already. */
export const createSelfSelectedDashboardFlow = createFlow({
  name: 'portfolio-create-self-selected-dashboard',
  start: showAlone('SelfSelectedScreen'),
  startsMidway: true,
  everywhere: { cancel },
  screens: {
    ...selfSelectedPart,
    SelfSelectedTermsScreen: (journey) =>
      journey.parameters.regulatoryType ? createSelfSelected(journey) : cancel,
    MarketplaceCreatingScreen: showCreated(
      'portfolio-create-self-selected-dashboard',
      'MarketplaceCreatingScreen',
    ),
  },
})
