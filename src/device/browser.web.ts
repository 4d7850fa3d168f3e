import { isWebAddress } from './addresses'
import type { browser as phone } from './browser'
import { openTab } from './openTab'

export const browser: typeof phone = {
  open: async (url, { onClosed } = {}) => {
    if (!isWebAddress(url)) return false
    openTab(url)
    onClosed?.()
    return true
  },
  isOpen: () => false,
  conceal: () => () => {},
  giveWay: async () => {},
  close: async () => {},
}
