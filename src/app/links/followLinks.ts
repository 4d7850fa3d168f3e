import { links, push } from '@/device'
import { processNotificationResponse } from '../push/processNotification'
import { handleHelperDeepLink } from './handleHelperDeepLink'
import { handleLinks } from './handleLinks'

const follow = (link: string) => {
  handleLinks(link)
  handleHelperDeepLink(link)
}

/** Follows the links that reach the running app; returns how to stop that. */
export const followLinks = () => links.onURL(follow)

let isLaunched = false

/** Follows what has started the app: the link of a tapped push, else a link of its own. Once. */
export const followLaunch = async () => {
  if (isLaunched) return
  isLaunched = true
  const tapped = push.getLastTapped()
  if (tapped && processNotificationResponse(tapped)) return
  const link = await links.getInitialURL()
  if (link) follow(link)
}
