import { dismissBrowser, openBrowserAsync } from 'expo-web-browser'
import { isWebAddress } from './addresses'

interface PageOptions {
  readerMode?: boolean
  /** The page leaves Android's list of open apps with the client: there it could be read without the passcode. */
  isPrivate?: boolean
}

/** An iPhone's page lies over the app until it is closed. Android's is an app of its own, and counts as closed. */
let isOpen = false
/** While the lock keeps a page away: whether it comes back. */
let absence: Promise<boolean> | undefined
let endAbsence: ((comesBack: boolean) => void) | undefined

const takeAway = async () => {
  if (!isOpen) return
  try {
    await dismissBrowser()
  } catch {
    // The client has just closed it.
  }
}

const end = (comesBack: boolean) => {
  endAbsence?.(comesBack)
  absence = undefined
}

export const browser = {
  /** Shows a web page over the app; answers, once the page has opened or closed, whether it could. */
  open: async (url: string, { isPrivate = false, ...options }: PageOptions = {}) => {
    if (!isWebAddress(url)) return false
    const show = () => openBrowserAsync(url, { ...options, useProxyActivity: !isPrivate })
    // A page that the lock has taken away comes back with the client, as does one that is asked for meanwhile.
    while (!absence || (await absence)) {
      isOpen = true
      const result = await show().catch(() => undefined)
      // "locked" tells of another one that is still opening.
      if (result?.type !== 'locked') isOpen = false
      if (result?.type !== 'dismiss' || !absence) return result !== undefined
    }
    return true
  },

  /** An iPhone would show its page above the lock. Returns how to open it again. */
  conceal: () => {
    absence = new Promise((resolve) => {
      endAbsence = resolve
    })
    takeAway()
    return () => end(true)
  },

  /** The client has left, and their page with them. */
  close: () => {
    end(false)
    takeAway()
  },
}
