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
/** An update leaves the app its window, and what had opened that was followed before. */
let isFirstWindow = true

/** Follows the links that reach the running app; returns how to stop that. */
export const followLinks = () => {
  const stop = links.onURL(follow)
  return () => {
    stop()
    // Android may end the app's window alone, and the next one has a launch of its own.
    isLaunched = false
    isFirstWindow = false
  }
}

/** The app was closed before the client had opened the form that their old ISA provider wants signed. */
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
  // First: whoever is taken elsewhere from there is offered the form.
  returnToSigning()
  const tapped = push.getLastTapped()
  if (tapped && processNotificationResponse(tapped)) return
  const link = await links.getInitialURL()
  if (link && !(isFirstWindow && updates.hasReloaded())) follow(link)
}
