import { sdks } from '@/device'
import type { AnalyticPlugin } from './plugin'

const { firebase } = sdks

const sessionTimeout = 55 * 60_000

export const Firebase: AnalyticPlugin = {
  init: async () => {
    await firebase.setConsent({
      ad_personalization: true,
      analytics_storage: true,
      ad_storage: true,
      ad_user_data: true,
    })
    await firebase.setSessionTimeout(sessionTimeout)
  },
  identifyClient: async ({ clientId }) => {
    await firebase.setUserId(clientId)
    await firebase.setUserProperty('client_id', clientId)
  },
  trackEvent: firebase.logEvent,
  trackScreen: (name, parameters) =>
    firebase.logEvent('screen_view', { ...parameters, screen_name: name, screen_class: name }),
  reset: async () => {
    await Promise.all([firebase.forgetUser(), firebase.removeUserProperty('client_id')])
  },
}
