import type { ShareContent } from 'react-native'
import { Platform, Share } from 'react-native'

const { share } = require('./share.ts') as typeof import('./share')

/** What React Native hands to the other app: all that it gets on an iPhone, and on Android only the message. */
const getItems = (system: string, { message, url }: { message?: string; url?: string }) =>
  system === 'ios' ? [message, url].filter(Boolean) : [message]

test.each(['android', 'ios'] as const)('a shared link arrives once from %s', async (system) => {
  jest.replaceProperty(Platform, 'OS', system)
  const native = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'sharedAction' })
  const link = 'https://www.brimvale.example/outline/12/'
  expect(await share({ link, title: 'Outline' })).toBe('offered')
  const [content] = native.mock.lastCall as [ShareContent]
  expect(getItems(system, content)).toEqual([link])
})
