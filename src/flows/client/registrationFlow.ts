import {
  getClient,
  getNotifications,
  getPortfolio,
  isClientApproved,
  isClientCompleted,
  isClientRegistered,
  isClosed,
  isWithinFlow,
} from '@/store'
import type { Answer, Journey } from '../engine/createFlow'
import { createFlow } from '../engine/createFlow'
import {
  askPushPermission,
  back,
  complete,
  giveUp,
  open,
  showAboveDashboard,
  showAbovePortfolio,
} from '../engine/steps'
import { consentPart } from '../parts/consentPart'

type Notice = 'InitialScreen' | 'ApprovedClientScreen' | 'NotApprovedClientScreen' | keyof typeof consentPart

/**
 * Above the page where the client will land. A notice may name a portfolio that has none: such a page leaves for the
 * dashboard, and would take the registration with it.
 */
const show = (screen: Notice, { state, parameters }: Journey) => {
  const portfolio = getPortfolio(state, parameters.portfolioId)
  return portfolio && !isClosed(portfolio)
    ? showAbovePortfolio(portfolio.id, screen)
    : showAboveDashboard(screen)
}

/**
 * An approved client goes on to what they came for. They may have been sent here because the stored record was old or
 * missing.
 */
const register = ({ state }: Journey) => {
  const client = getClient(state)
  if (isClientApproved(client)) return complete
  return open(isClientCompleted(client) ? 'NotApprovedClientScreen' : 'RegistrationScreen')
}

const showOutcome: Answer = (journey) =>
  show(
    isClientApproved(getClient(journey.state)) ? 'ApprovedClientScreen' : 'NotApprovedClientScreen',
    journey,
  )

const askForConsents: Answer = (journey) =>
  getNotifications(journey.state).PROMO
    ? askPushPermission({ needed: show('PushNotificationsScreen', journey), otherwise: complete })
    : show('MarketingNotificationsScreen', journey)

/**
 * Goes back to the journey that needed an approved client, if it is still there: the client may choose something else
 * in it.
 */
const leaveNotice: Answer = ({ state }) => (isWithinFlow(state) ? back : giveUp)

/** Runs before everything that needs an approved client. What the client wanted waits in `nextFlow`. */
export const registrationFlow = createFlow({
  name: 'client-registration',
  needs: ['client'],
  start: (journey) =>
    journey.parameters.skipIntro || isClientRegistered(getClient(journey.state))
      ? register(journey)
      : show('InitialScreen', journey),
  screens: {
    InitialScreen: { next: register },
    RegistrationScreen: { next: showOutcome },
    ApprovedClientScreen: askForConsents,
    NotApprovedClientScreen: leaveNotice,
    ...consentPart,
  },
  everywhere: { cancel: giveUp },
})
