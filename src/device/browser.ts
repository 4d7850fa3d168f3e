import { dismissBrowser, openBrowserAsync } from 'expo-web-browser'
import { isWebAddress } from './addresses'
import { scenes } from './scenes'

interface PageOptions {
  readerMode?: boolean
  /** The page leaves Android's list of open apps with the client: there it could be read without the passcode. */
  isPrivate?: boolean
}

/** True while an iPhone shows a page over the app. On Android a page is an app of its own, and counts as closed. */
let isOpen = false
/** Exists while the lock keeps pages away, and settles with whether they may come back. */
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
    // Through the library's proxy all pages are alike to Android, which would show the one that is open already.
    const android = { useProxyActivity: false, showInRecents: !isPrivate }
    const show = () => openBrowserAsync(url, { ...options, ...android })
    // A page that the lock has taken away comes back with the client, as does one that is asked for meanwhile.
    while (!absence || (await absence)) {
      isOpen = true
      const result = await show()
        .catch(() => undefined)
        .finally(scenes.lookAway())
      // "locked" means that another page is still opening.
      if (result?.type !== 'locked') isOpen = false
      if (result?.type !== 'dismiss' || !absence) return result !== undefined
    }
    return true
  },

  /** Closes the page, which an iPhone would show above the lock. Returns how to open it again. */
  conceal: () => {
    absence = new Promise((resolve) => {
      endAbsence = resolve
    })
    takeAway()
    return () => end(true)
  },

  /** For a sign-out: closes the page for good. */
  close: () => {
    end(false)
    takeAway()
  },
}
