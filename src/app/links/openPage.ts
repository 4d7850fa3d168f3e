import { AppState, Platform } from 'react-native'
import { browser } from '@/device'
import { getEndpoints, wait } from '@/services'

/** Milliseconds between two looks whether the app is in front. */
const lookingTime = 100

/**
 * Shows a page of the web site that the app has no screen for: an iPhone may hand over more than the app knows. Android
 * would give the page back to the app, for ever.
 */
export const openPage = async (link: string) => {
  if (Platform.OS !== 'ios' || !link.startsWith(`${getEndpoints().brimvale.host}/`)) return
  // The link comes before the app is in front. Only there is it known whether the lock comes first.
  while (AppState.currentState !== 'active') await wait(lookingTime)
  await browser.giveWay()
  // What hasn't given way stays alone: of two pages the lock could take only the upper one away.
  if (!browser.isOpen()) browser.open(link)
}
