/*
 * Plays the phone's part in pushes for a browser, steered through `testSwitches`: `receivePush`
 * and `tapPush` call the listeners kept in two sets, and permission and token come from the
 * switches. Presentation and channels only go to the log.
 */
import { log } from './log'
import type { PushNotification, PushPresentation, push as phone } from './push'
import { testSwitches } from './testSwitches'

type Listener = (notification: PushNotification) => void

const received = new Set<Listener>()
const tapped = new Set<Listener>()
let present: ((notification: PushNotification) => PushPresentation) | undefined
let lastTapped: PushNotification | undefined = testSwitches.launchPush && { data: testSwitches.launchPush }

const listenTo = (listeners: Set<Listener>) => (listener: Listener) => {
  listeners.add(listener)
  return () => {
    listeners.delete(listener)
  }
}

testSwitches.receivePush = (data) => {
  log.add('push', 'presentation', present?.({ data }))
  // A copy, since a Set also visits what is added during the loop: a listener that subscribes
  // meanwhile waits for the next push.
  for (const listener of [...received]) listener({ data })
}
testSwitches.tapPush = (data) => {
  // Set before the listeners run, so that one which calls `getLastTapped` gets this push.
  lastTapped = { data }
  for (const listener of [...tapped]) listener({ data })
}

export const push: typeof phone = {
  getPermission: async () => ({
    status: testSwitches.pushStatus,
    canAskAgain: testSwitches.pushStatus === 'undetermined',
  }),
  requestPermission: async () => {
    // Once the status is no longer 'undetermined', asking again changes nothing.
    if (testSwitches.pushStatus === 'undetermined') testSwitches.pushStatus = testSwitches.pushAnswer
    return testSwitches.pushStatus
  },
  getDeviceToken: async () => testSwitches.pushToken,
  setChannel: async (channel) => log.add('push', 'channel', channel),
  setForegroundHandler: (handler) => {
    present = handler
  },
  onReceived: listenTo(received),
  onTapped: listenTo(tapped),
  getLastTapped: () => lastTapped,
}
