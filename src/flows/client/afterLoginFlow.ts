import type { RootState } from '@/store'
import { getAuthFactors, getClient, is2FAEnabled } from '@/store'
import { createFlow } from '../engine/createFlow'
import { end, open } from '../engine/steps'
import { askForPushes, consentPart } from '../parts/consentPart'

/**
 * Whether the client should get a recovery phrase: without one, whoever loses the only factor can't sign in any more.
 */
const needsPhrase = (state: RootState) => is2FAEnabled(getClient(state)) && getAuthFactors(state).length === 1

/** The questions after a sign-in. With none to ask, the client stays where they are: a link may have led on. */
export const afterLoginFlow = createFlow({
  name: 'client-after-login',
  start: ({ state }) => (needsPhrase(state) ? open('RecoveryCodeScreen') : askForPushes(end)),
  screens: { ...consentPart, RecoveryCodeScreen: askForPushes() },
})
