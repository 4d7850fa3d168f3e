import { isWebAddress } from './addresses'
import { log } from './log'

const opened: Window[] = []

/**
 * Opens a new tab. Must be called within the press, since a browser refuses it later. If it does refuse, the address
 * opens in this tab, since the client must get there.
 */
export const openTab = (url: string) => {
  log.add('link', 'open', url)
  const { document, location, open } = globalThis
  if (!document) return
  const tab = isWebAddress(url) && open(url, '_blank')
  if (!tab) return location.assign(url)
  tab.opener = null
  opened.push(tab)
}

/** The tab opened here that shows this address of the app's own. */
export const findTab = (url: string) =>
  opened.find((tab) => {
    try {
      return tab.location.href === url
    } catch {
      // It shows somebody else's page.
      return false
    }
  })
