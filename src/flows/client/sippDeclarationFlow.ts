/*
 * Sends a client who isn't approved to registration, opens the pension declaration for one who is
 * allowed it, and completes for the rest.
 */
import { isAllowedSIPP } from '@/hooks'
import { getClient, isClientApproved } from '@/store'
import { createFlow } from '../engine/createFlow'
import { complete, open, start } from '../engine/steps'
import { createPortfolioIn } from './createPortfolioIn'

/**
 * Names this same flow as the next one, so the declaration can follow the registration.
 */
const registerFirst = start({
  flowName: 'client-registration',
  parameters: { from: 'sipp', nextFlow: { flowName: 'client-sipp-declaration' } },
})

/** Only an approved client signs for a pension. */
export const sippDeclarationFlow = createFlow({
  name: 'client-sipp-declaration',
  needs: ['client', 'contacts'],
  start: ({ state }) => {
    // Comes first, so a newcomer registers instead of completing with nothing shown.
    if (!isClientApproved(getClient(state))) return registerFirst
    return isAllowedSIPP(state) ? open('SIPPDeclarationScreen') : complete
  },
  screens: { SIPPDeclarationScreen: { next: createPortfolioIn('SIPP') } },
  everywhere: { cancel: complete },
})
