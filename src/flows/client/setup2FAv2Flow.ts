import { createFlow } from '../engine/createFlow'
import { back, open } from '../engine/steps'
import { phonePart } from '../parts/phonePart'
import { toLoginSettings } from './toLoginSettings'

/**
 * Confirms the phone that is needed to switch two-factor authentication on by password. Going back from its first
 * screen returns to the journey that does so.
 */
export const setup2FAv2Flow = createFlow({
  name: 'client-setup2FA-v2',
  start: open('ConfirmPhoneScreen'),
  screens: {
    ...phonePart({ confirmed: open('CompleteTwoFactorScreen'), cancel: open('MandatoryScreen') }),
    CompleteTwoFactorScreen: toLoginSettings,
    MandatoryScreen: { skip: toLoginSettings, back },
  },
})
