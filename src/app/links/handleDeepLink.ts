import { deviceInfo, links } from '@/device'
import { wait } from '@/services'
import { handleLinks } from './handleLinks'

/** Milliseconds that the app has to come to the front after a push was tapped. */
const delay = 250

/** These are opened by way of the phone, which hands them back to the app like any link. */
const supportedPaths = [
  '/true-layer/instant-payment',
  '/true-layer/recurring-payment',
  '/true-layer/setup-bank',
  '/claim-bonus',
]

/** Follows the link of a push. */
export const handleDeepLink = async (link: string) => {
  await wait(delay)
  const [, path = ''] = link.split('://')
  if (supportedPaths.includes(path)) links.openURL(`${deviceInfo.build.scheme}://${path}`)
  else handleLinks(link)
}
