import { links, push, updates } from '@/device'
import { StoreService } from '@/services'
import { getISATransferToSign, isFullyAuthorized, NavigationActions } from '@/store'
import { processNotificationResponse } from '../push/processNotification'
import { handleHelperDeepLink } from './handleHelperDeepLink'
import { handleLinks } from './handleLinks'

const follow = (link: string) => {
  handleLinks(link)
  handleHelperDeepLink(link)
}

let isLaunched = false
/**
 * An update reloads the app in the same window. The link that has opened that window was followed before the update.
 */
let isFirstWindow = true

/** Follows the links that reach the running app; returns how to stop that. */
export const followLinks = () => {
  const stop = links.onURL(follow)
  return () => {
    stop()
    // Android may close only the app's window. The next window is opened by a link or push of its own.
    isLaunched = false
    isFirstWindow = false
  }
}

/** Offers the form that the client's old ISA provider wants signed, if the app was closed before they had opened it. */
const returnToSigning = () => {
  const store = StoreService.getStore()
  const transferISA = store && isFullyAuthorized(store.getState()) && getISATransferToSign(store.getState())
  if (!transferISA) return
  const parameters = { portfolioId: transferISA.portfolio_id, transferISA }
  const from = { screen: 'TransferISAFormScreen', event: 'next' } as const
  store.dispatch(
    NavigationActions.setFlow({ flowName: 'portfolio-transfer-isa-dashboard', ...from, parameters }),
  )
}

/** Follows what has started the app: the link of a tapped push, else a link of its own. Once. */
export const followLaunch = async () => {
  if (isLaunched) return
  isLaunched = true
  // Shown before any link is followed: if a link leads the client away from the form, the form's screen still offers
  // it as it closes.
  returnToSigning()
  const tapped = push.getLastTapped()
  if (tapped && processNotificationResponse(tapped)) return
  const link = await links.getInitialURL()
  if (link && !(isFirstWindow && updates.hasReloaded())) follow(link)
}
