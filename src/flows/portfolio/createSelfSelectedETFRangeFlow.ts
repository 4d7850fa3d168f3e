/*
 * Goes from a preset through its terms to the account, and then creates the portfolio. A pension
 * may interrupt this with a registration, which comes back to the account's screen. `presetId` has
 * to be among the kept parameters, because `createSelfSelected` stays put without it.
 */
import type { Journey } from '../engine/createFlow'
import { createFlow } from '../engine/createFlow'
import { end, inOrder, open, tabAlone } from '../engine/steps'
import { accountPart, chooseAccount } from '../parts/accountPart'
import { showCreated } from '../parts/afterCreation'
import { createSelfSelected, selfSelectedPart, showPreset } from '../parts/selfSelectedPart'
import { supportPart } from '../parts/supportPart'

const cancel = inOrder(end, tabAlone('ETFRangeScreen'))

/**
 * Reached after the declaration check and after a signature alike, as `onSigned` isn't given and
 * falls back to `onChosen`.
 */
const create = (journey: Journey) =>
  journey.parameters.regulatoryType ? createSelfSelected(journey) : open('RegulatoryTypeScreen')

/** A Morrowfold portfolio that the client has found in the ETF range. Its account is chosen last. */
export const createSelfSelectedETFRangeFlow = createFlow({
  name: 'portfolio-create-self-selected-etf-range',
  needs: ['client', 'contacts'],
  // Who comes with a preset skips the range. An id of 0 still counts as one.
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
