import { createFlow } from '../engine/createFlow'
import { back, open } from '../engine/steps'
import { phonePart } from '../parts/phonePart'
import { toLoginSettings } from './toLoginSettings'

/** The phone that switching on by password needs. Back from its first screen that journey goes on. */
export const setup2FAv2Flow = createFlow({
  name: 'client-setup2FA-v2',
  start: open('ConfirmPhoneScreen'),
  screens: {
    ...phonePart({ confirmed: open('CompleteTwoFactorScreen'), cancel: open('MandatoryScreen') }),
    CompleteTwoFactorScreen: toLoginSettings,
    MandatoryScreen: { skip: toLoginSettings, back },
  },
})
