import { dashboard } from '@/services'
import { createFlow } from '../engine/createFlow'
import { back, open, resetTo } from '../engine/steps'
import { recoveryPart } from '../parts/recoveryPart'
import { toLoginSettings } from './toLoginSettings'

/** Follows the set-up link. The client chooses how to sign in if they lose the phone. */
export const setup2FAv3Flow = createFlow({
  name: 'client-setup2FA-v3',
  start: resetTo(
    dashboard,
    { root: 'Entities', screens: [{ name: 'ProfileScreen' }, { name: 'LoginSettingsScreen' }] },
    { root: 'Tunnels', screens: [{ name: 'RecoveryMethodScreen' }] },
  ),
  screens: {
    ...recoveryPart({ done: open('CompleteTwoFactorScreen'), cancel: toLoginSettings }),
    CompleteTwoFactorScreen: toLoginSettings,
  },
  everywhere: { cancel: toLoginSettings, back },
})
