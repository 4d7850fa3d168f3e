import { isWebAddress } from './addresses'
import { log } from './log'

/**
 * Opens a new tab. Must be called within the press, since a browser refuses it later. If it does refuse, the address
 * opens in this tab, since the client must get there.
 */
export const openTab = (url: string) => {
  log.add('link', 'open', url)
  const { document, location, open } = globalThis
  if (!document) return
  const tab = isWebAddress(url) && open(url, '_blank')
  if (tab) tab.opener = null
  else location.assign(url)
}
