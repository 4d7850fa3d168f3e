/*
 * Adapts the Firebase SDK to the plugin interface. Events are reshaped on the way if they carry a
 * basket, while a screen goes out as an event named screen_view. The client's id is kept twice, as
 * user id and as user property, so signing out has to clear both.
 */
import { sdks } from '@/device'
import type { AnalyticPlugin, Parameters } from './plugin'

const { firebase } = sdks

const sessionTimeout = 55 * 60_000

/** A basket's lists, one for each detail, become one record for each item: Firebase takes no other list. */
const toItems = (parameters?: Parameters) => {
  const ids = parameters?.item_id
  // A single id, as in an event about one ETF, leaves the parameters as they are.
  if (!parameters || !Array.isArray(ids)) return parameters
  const entries = Object.entries(parameters)
  const lists = entries.filter((entry): entry is [string, unknown[]] => Array.isArray(entry[1]))
  // The ids set the number of items. The text of the id comes last, so that it replaces the raw
  // one.
  return {
    ...Object.fromEntries(entries.filter(([, value]) => !Array.isArray(value))),
    items: ids.map((id, at) => ({
      ...Object.fromEntries(lists.map(([name, list]) => [name, list[at]])),
      item_id: String(id),
    })),
  }
}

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
  trackEvent: (name, parameters) => firebase.logEvent(name, toItems(parameters)),
  trackScreen: (name, parameters) =>
    firebase.logEvent('screen_view', { ...parameters, screen_name: name, screen_class: name }),
  reset: async () => {
    await Promise.all([firebase.forgetUser(), firebase.removeUserProperty('client_id')])
  },
}
