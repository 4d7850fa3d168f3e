import { setNotificationChannelAsync } from 'expo-notifications'

jest.mock('expo-notifications', () => ({
  AndroidImportance: {},
  AndroidNotificationVisibility: {},
  setNotificationChannelAsync: jest.fn(),
}))

const { push }: typeof import('./push') = require('./push.ts')

// Android takes a name for a file of the app, and null for silence.
test("a channel names no sound, and so has the phone's own", async () => {
  await push.setChannel({ id: 'news', name: 'News' })
  expect(setNotificationChannelAsync).toHaveBeenCalledWith('news', expect.objectContaining({ name: 'News' }))
  expect(jest.mocked(setNotificationChannelAsync).mock.lastCall?.[1]).not.toHaveProperty('sound')
})
