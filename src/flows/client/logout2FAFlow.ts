import { createFlow } from '../engine/createFlow'
import { back, completeOn, open } from '../engine/steps'
import { phonePart } from '../parts/phonePart'

const staySignedIn = completeOn('Main', 'MoreScreen')

/** Before a client logs out whose only second factor may be this app. Its last screens log out themselves. */
export const logout2FAFlow = createFlow({
  name: 'client-logout2FA',
  start: open('LogoutTwoFactorScreen'),
  screens: {
    LogoutTwoFactorScreen: open('IdentityScreen'),
    ...phonePart({ confirmed: open('LogoutScreen'), cancel: open('LogoutWarningScreen') }),
    LogoutWarningScreen: staySignedIn,
    LogoutScreen: staySignedIn,
  },
  everywhere: { back },
})
