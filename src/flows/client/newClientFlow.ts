import { getNotifications } from '@/store'
import { createFlow } from '../engine/createFlow'
import { end, open } from '../engine/steps'
import { askForPushes, consentPart } from '../parts/consentPart'

/** The questions after a sign-up. With none to ask, the client stays where they are. */
export const newClientFlow = createFlow({
  name: 'client-new',
  start: ({ state, parameters }) =>
    parameters.isPromoAgreed || getNotifications(state).PROMO
      ? askForPushes(end)
      : open('MarketingNotificationsScreen'),
  screens: consentPart,
})
