import { getFeature } from '@/store'
import type { Answer, FlowTable, Journey, Step } from '../engine'
import { completeOn, createFlow, open, start } from '../engine'
import { toLoginSettings } from './toLoginSettings'

const leave: Answer = ({ parameters }) =>
  parameters.startScreen === 'DashboardScreen' ? completeOn('Main', 'DashboardScreen') : toLoginSettings

/** Switching it on with the password; `askForPhone` when the platform wants a confirmed phone for that. */
export const activationPart = (askForPhone: Step) =>
  ({
    TwoFactorInfoScreen: { next: open('VerifyTwoFactorScreen'), cancel: leave },
    VerifyTwoFactorScreen: {
      next: ({ parameters }: Journey) =>
        parameters.twoFactorState === 'SMS_REQUIRED' ? askForPhone : open('CompleteTwoFactorScreen'),
      cancel: leave,
    },
    CompleteTwoFactorScreen: leave,
  }) satisfies FlowTable

/** Switching two-factor authentication on. By e-mail it ends at the inbox: the link starts the next journey. */
export const activate2FAFlow = createFlow({
  name: 'client-activate2FA',
  needs: ['features'],
  start: ({ state }) =>
    getFeature(state, '2fa-v3') ? open('CheckYourInboxScreen') : open('TwoFactorInfoScreen'),
  screens: {
    ...activationPart(start({ flowName: 'client-setup2FA-v2' })),
    Setup2FAMailScreen: open('CheckYourInboxScreen'),
  },
  everywhere: { cancel: leave },
})
