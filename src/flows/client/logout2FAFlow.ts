import { back, completeOn, createFlow, open } from '../engine'
import { phonePart } from '../parts'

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
