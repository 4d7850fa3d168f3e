import { browser } from '@/device'
import { StoreService } from '@/services'
import { getUnansweredToken } from './getUnansweredToken'

let bringBackPage: (() => void) | undefined

/**
 * Call it when the client comes to the app. A login that waits for their answer would expire under the web page that an
 * iPhone still shows, so the page goes until then.
 */
export const uncoverRequest = () => {
  const state = StoreService.getStore()?.getState()
  if (state && getUnansweredToken(state) && browser.isOpen()) bringBackPage ??= browser.conceal()
}

/** The request has been answered, or put aside. */
export const endUncovering = () => {
  bringBackPage?.()
  bringBackPage = undefined
}
