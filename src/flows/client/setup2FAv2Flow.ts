import { back, createFlow, open } from '../engine'
import { phonePart } from '../parts'
import { activationPart } from './activate2FAFlow'
import { toLoginSettings } from './toLoginSettings'

/** The phone that switching on by password needs. The screens of that journey still lie behind its own. */
export const setup2FAv2Flow = createFlow({
  name: 'client-setup2FA-v2',
  start: open('ConfirmPhoneScreen'),
  screens: {
    ...activationPart(open('ConfirmPhoneScreen')),
    ...phonePart({ confirmed: open('CompleteTwoFactorScreen'), cancel: open('MandatoryScreen') }),
    MandatoryScreen: { skip: toLoginSettings, back },
  },
})
