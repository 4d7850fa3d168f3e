import { risksLockout } from '@/store'
import { createFlow } from '../engine/createFlow'
import { back, completeOn, open } from '../engine/steps'
import { recoveryPart } from '../parts/recoveryPart'

const staySignedIn = completeOn('Main', 'MoreScreen')

/**
 * Runs before a logout when this app may be the client's only second factor. Its last screens do the logout
 * themselves.
 */
export const logout2FAFlow = createFlow({
  name: 'client-logout2FA',
  start: ({ state }) => open(risksLockout(state) ? 'RecoveryMethodScreen' : 'LogoutTwoFactorScreen'),
  screens: {
    LogoutTwoFactorScreen: open('IdentityScreen'),
    ...recoveryPart({ done: open('LogoutScreen'), cancel: open('LogoutWarningScreen') }),
    LogoutWarningScreen: staySignedIn,
    LogoutScreen: staySignedIn,
  },
  everywhere: { back },
})
