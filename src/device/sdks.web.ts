import { log } from './log'
import type { Sdks } from './sdks'

/** Notes a call under its own name, with what it was given. */
const call =
  (kind: string, name: string) =>
  async (...given: unknown[]) =>
    log.add(kind, name, given.length > 1 ? given : given[0])

/** Notes an event under the event's name, with its parameters. */
const event = (kind: string) => async (name: string, parameters?: unknown) => log.add(kind, name, parameters)

const analytics = (kind: string) => ({
  setUserId: call(kind, 'setUserId'),
  forgetUser: call(kind, 'forgetUser'),
  setUserProperty: call(kind, 'setUserProperty'),
  logEvent: event(kind),
})

/** Nothing is sent from a browser: the readable log shows what a phone would send, and in which order. */
export const sdks: Sdks = {
  amplitude: { start: call('amplitude', 'start'), ...analytics('amplitude') },
  firebase: {
    setConsent: call('firebase', 'setConsent'),
    setSessionTimeout: call('firebase', 'setSessionTimeout'),
    removeUserProperty: call('firebase', 'removeUserProperty'),
    ...analytics('firebase'),
  },
  appsFlyer: {
    onDeepLink: async () => {},
    start: call('appsFlyer', 'start'),
    setUserId: call('appsFlyer', 'setUserId'),
    forgetUser: call('appsFlyer', 'forgetUser'),
    logEvent: event('appsFlyer'),
  },
  facebook: {
    askTracking: async () => 'denied',
    start: call('facebook', 'start'),
    allowTracking: call('facebook', 'allowTracking'),
    setUserId: call('facebook', 'setUserId'),
    forgetUser: call('facebook', 'forgetUser'),
    logEvent: event('facebook'),
  },
  customerIO: {
    start: call('customerIO', 'start'),
    identify: call('customerIO', 'identify'),
    forgetUser: call('customerIO', 'forgetUser'),
    screen: call('customerIO', 'screen'),
    registerDeviceToken: call('customerIO', 'registerDeviceToken'),
  },
}
