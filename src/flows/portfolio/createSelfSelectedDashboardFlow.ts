/*
 * Creates a ready-made portfolio once its terms are accepted, using the account that came with the
 * start. Afterwards `showCreated` shows the portfolio or sends the client to register first.
 */
import { dashboard } from '@/services'
import { createFlow } from '../engine/createFlow'
import { end, inOrder, resetTo, showAlone } from '../engine/steps'
import { showCreated } from '../parts/afterCreation'
import { createSelfSelected, selfSelectedPart } from '../parts/selfSelectedPart'

const cancel = inOrder(end, resetTo(dashboard))

/** A Morrowfold portfolio for a client who has chosen its account already. */
export const createSelfSelectedDashboardFlow = createFlow({
  name: 'portfolio-create-self-selected-dashboard',
  start: showAlone('SelfSelectedScreen'),
  startsMidway: true,
  everywhere: { cancel },
  screens: {
    ...selfSelectedPart,
    // This flow has no screen to ask for an account, so a journey without one is cancelled.
    SelfSelectedTermsScreen: (journey) =>
      journey.parameters.regulatoryType ? createSelfSelected(journey) : cancel,
    MarketplaceCreatingScreen: showCreated(
      'portfolio-create-self-selected-dashboard',
      'MarketplaceCreatingScreen',
    ),
  },
})
