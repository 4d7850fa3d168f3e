/*
 * Adapts the Amplitude SDK to the plugin interface that the app's analytics use.
 */
import { deviceInfo, push, sdks } from '@/device'
import type { AnalyticPlugin } from './plugin'

const { amplitude } = sdks

export const Amplitude: AnalyticPlugin = {
  init: () => amplitude.start({ appVersion: deviceInfo.build.version, minIdLength: 4 }),
  identifyClient: async ({ clientId }) => {
    await amplitude.setUserId(clientId)
    await amplitude.setUserProperty('Push Status', (await push.getPermission()).status)
  },
  trackEvent: amplitude.logEvent,
  // The name comes last, so a parameter called screen_name can't replace it.
  trackScreen: (name, parameters) => amplitude.logEvent('screen_view', { ...parameters, screen_name: name }),
  reset: amplitude.forgetUser,
}
