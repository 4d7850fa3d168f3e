import { loginPage } from '@/services'
import type { AuthFactor } from '@/store'
import { AuthActions, getAuthFactors, is2FANeeded, isAuthorized } from '@/store'
import type { Journey } from '../engine/createFlow'
import { createFlow } from '../engine/createFlow'
import { dispatch, end, inOrder, openIn, resetTo } from '../engine/steps'

const has = ({ state }: Journey, factor: AuthFactor) => getAuthFactors(state).includes(factor)

const getFirstScreen = (journey: Journey) => {
  if (has(journey, 'PUSH')) return 'CheckPushStatusScreen'
  // The platform has sent the code as it accepted the password.
  if (has(journey, 'SMS')) return 'SmsConfirmationScreen'
  return has(journey, 'RECOVERY_CODE') ? 'EnterRecoveryCodeScreen' : 'AccessDeniedScreen'
}

const openPhraseOr = (journey: Journey, otherwise: 'AccessDeniedScreen' | 'NotReceiveCodeScreen') =>
  openIn('Auth', has(journey, 'RECOVERY_CODE') ? 'EnterRecoveryCodeScreen' : otherwise)

/**
 * Asks for a sign-out only while a client is signed in: otherwise the request would stay, and sign out the next
 * client.
 */
const cancel = ({ state }: Journey) =>
  inOrder(resetTo(loginPage), isAuthorized(state) ? dispatch(AuthActions.logout()) : end)

/** The second step of a login. It never ends by itself: its screens go when the client is fully signed in. */
export const twoFactorLoginFlow = createFlow({
  name: 'auth-2fa-login',
  start: (journey) =>
    is2FANeeded(journey.state)
      ? resetTo({ root: 'Auth', screens: [{ name: getFirstScreen(journey) }] })
      : cancel(journey),
  screens: {
    CheckPushStatusScreen: (journey) =>
      has(journey, 'SMS') ? openIn('Auth', 'SmsCodeScreen') : openPhraseOr(journey, 'AccessDeniedScreen'),
    SmsCodeScreen: openIn('Auth', 'SmsConfirmationScreen'),
    SmsConfirmationScreen: (journey) => openPhraseOr(journey, 'NotReceiveCodeScreen'),
  },
  everywhere: { cancel },
})
