import { getClient, getNotifications, isClientApproved, isClientCompleted } from '@/store'
import type { Answer } from '../engine'
import { askPushPermission, complete, createFlow, giveUp, open, showAboveDashboard } from '../engine'
import { consentPart } from '../parts'

const showOutcome: Answer = ({ state }) =>
  showAboveDashboard(isClientApproved(getClient(state)) ? 'ApprovedClientScreen' : 'NotApprovedClientScreen')

const askForConsents: Answer = ({ state }) =>
  getNotifications(state).PROMO
    ? askPushPermission({ needed: showAboveDashboard('PushNotificationsScreen'), otherwise: complete })
    : showAboveDashboard('MarketingNotificationsScreen')

/** The gate before all that needs an approved client. What they came for waits in `nextFlow`. */
export const registrationFlow = createFlow({
  name: 'client-registration',
  start: ({ state, parameters }) => {
    if (isClientCompleted(getClient(state))) return open('NotApprovedClientScreen')
    return parameters.skipIntro ? open('RegistrationScreen') : showAboveDashboard('InitialScreen')
  },
  screens: {
    InitialScreen: { next: open('RegistrationScreen') },
    RegistrationScreen: { next: showOutcome },
    ApprovedClientScreen: askForConsents,
    NotApprovedClientScreen: giveUp,
    ...consentPart,
  },
  everywhere: { cancel: giveUp },
})
