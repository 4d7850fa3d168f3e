/*
 * Checks `push.ts` against a mocked `expo-notifications`: with what options a channel is set, and
 * that a push's data gets through from each place the table lists. No native event fires: the test
 * takes the listener that `onReceived` registered out of the mock and calls it.
 */
import { addNotificationReceivedListener, setNotificationChannelAsync } from 'expo-notifications'
import type { PushNotification } from './push'

jest.mock('expo-notifications', () => ({
  AndroidImportance: {},
  AndroidNotificationVisibility: {},
  addNotificationReceivedListener: jest.fn(),
  setNotificationChannelAsync: jest.fn(),
}))

const { push }: typeof import('./push') = require('./push.ts')

// Android looks for a named sound among the app's files, and takes null for silence.
test("a channel names no sound, and so has the phone's own", async () => {
  await push.setChannel({ id: 'news', name: 'News' })
  expect(setNotificationChannelAsync).toHaveBeenCalledWith('news', expect.objectContaining({ name: 'News' }))
  // `objectContaining` lets further properties pass, so `sound` needs a check of its own.
  expect(jest.mocked(setNotificationChannelAsync).mock.lastCall?.[1]).not.toHaveProperty('sound')
})

const data = { url: 'brimvale://dashboard/' }

// As the two native sides write a push that didn't come through Expo's own service.
test.each([
  ['Android', { data }, { type: 'push', remoteMessage: { data } }],
  ['Android, without a text', { data: null }, { type: 'push', remoteMessage: { data } }],
  ['Android, shown by the phone while the app was away', { data }, { type: 'push', channelId: null }],
  ['iOS', { data: null }, { type: 'push', payload: { aps: { alert: 'News' }, ...data } }],
])('%s: what a push carries reaches the app', (_, content, trigger) => {
  const hear = jest.fn<void, [PushNotification]>()
  push.onReceived(hear)
  const notification = { date: 0, request: { identifier: '1', content, trigger } }
  jest.mocked(addNotificationReceivedListener).mock.lastCall?.[0](notification as never)
  const [heard] = hear.mock.lastCall!
  // A null `data` has become undefined, so `??` goes on to the message. On iOS that is the whole
  // payload, `aps` included, hence the partial match.
  expect(heard.data ?? heard.remoteMessage?.data).toMatchObject(data)
})
