import { getFeature } from '@/store'
import type { Answer } from '../engine/createFlow'
import { createFlow } from '../engine/createFlow'
import { completeOn, open, start } from '../engine/steps'
import { toLoginSettings } from './toLoginSettings'

const leave: Answer = ({ parameters }) =>
  parameters.startScreen === 'DashboardScreen' ? completeOn('Main', 'DashboardScreen') : toLoginSettings

/** Switching two-factor authentication on. By e-mail it ends at the inbox: the link starts the next journey. */
export const activate2FAFlow = createFlow({
  name: 'client-activate2FA',
  needs: ['features'],
  start: ({ state }) =>
    getFeature(state, '2fa-v3') ? open('CheckYourInboxScreen') : open('TwoFactorInfoScreen'),
  screens: {
    TwoFactorInfoScreen: { next: open('VerifyTwoFactorScreen') },
    VerifyTwoFactorScreen: {
      // The platform may want a confirmed phone for it.
      next: ({ parameters }) =>
        parameters.twoFactorState === 'SMS_REQUIRED'
          ? start({ flowName: 'client-setup2FA-v2' })
          : open('CompleteTwoFactorScreen'),
    },
    CompleteTwoFactorScreen: leave,
    Setup2FAMailScreen: open('CheckYourInboxScreen'),
  },
  everywhere: { cancel: leave },
})
