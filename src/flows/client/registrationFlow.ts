import {
  getClient,
  getNotifications,
  isClientApproved,
  isClientCompleted,
  isClientRegistered,
  isWithinFlow,
} from '@/store'
import type { Answer, Journey } from '../engine/createFlow'
import { createFlow } from '../engine/createFlow'
import { askPushPermission, back, complete, giveUp, open, showAboveDashboard } from '../engine/steps'
import { consentPart } from '../parts/consentPart'

/** Who is approved goes on to what they came for: whoever has sent them here may have held an old record, or none. */
const register = ({ state }: Journey) => {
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

/** The journey that has asked for an approved client is still there: the client goes back to it and may choose otherwise. */
const leaveNotice: Answer = ({ state }) => (isWithinFlow(state) ? back : giveUp)

/** The gate before all that needs an approved client. What they came for waits in `nextFlow`. */
export const registrationFlow = createFlow({
  name: 'client-registration',
  needs: ['client'],
  start: (journey) =>
    journey.parameters.skipIntro || isClientRegistered(getClient(journey.state))
      ? register(journey)
      : showAboveDashboard('InitialScreen'),
  screens: {
    InitialScreen: { next: register },
    RegistrationScreen: { next: showOutcome },
    ApprovedClientScreen: askForConsents,
    NotApprovedClientScreen: leaveNotice,
    ...consentPart,
  },
  everywhere: { cancel: giveUp },
})
