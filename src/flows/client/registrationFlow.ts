import { getClient, getNotifications, isClientApproved, isClientCompleted, isClientLoaded } from '@/store'
import type { Answer } from '../engine'
import { askPushPermission, complete, createFlow, giveUp, open, showAboveDashboard } from '../engine'
import { consentPart } from '../parts'

/** Also for a client whose record has loaded only now, and shows them registered. */
const register: Answer = ({ state }) => {
  const client = getClient(state)
  if (isClientApproved(client)) return complete
  return open(isClientCompleted(client) ? 'NotApprovedClientScreen' : 'RegistrationScreen')
}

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
    const client = getClient(state)
    if (isClientCompleted(client)) return open('NotApprovedClientScreen')
    // The introduction loads the record that is missing.
    return parameters.skipIntro && isClientLoaded(client)
      ? open('RegistrationScreen')
      : showAboveDashboard('InitialScreen')
  },
  screens: {
    InitialScreen: { next: register },
    RegistrationScreen: { next: showOutcome },
    ApprovedClientScreen: askForConsents,
    NotApprovedClientScreen: giveUp,
    ...consentPart,
  },
  everywhere: { cancel: giveUp },
})
