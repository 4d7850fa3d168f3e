import { createFlow } from '../engine/createFlow'
import { open } from '../engine/steps'
import { toLoginSettings } from './toLoginSettings'

/** Switching two-factor authentication off. */
export const disable2FAFlow = createFlow({
  name: 'client-disable2FA',
  start: open('TwoFactorInfoScreen'),
  screens: {
    TwoFactorInfoScreen: open('DisableTwoFactorScreen'),
    DisableTwoFactorScreen: open('VerifyTwoFactorScreen'),
    VerifyTwoFactorScreen: open('CompleteTwoFactorScreen'),
    CompleteTwoFactorScreen: toLoginSettings,
  },
  everywhere: { cancel: toLoginSettings },
})
