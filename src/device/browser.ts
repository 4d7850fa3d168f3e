import { dismissBrowser, openBrowserAsync } from 'expo-web-browser'
import { isWebAddress } from './addresses'
import { scenes } from './scenes'

interface PageOptions {
  readerMode?: boolean
  /** The page leaves Android's list of open apps with the client: there it could be read without the passcode. */
  isPrivate?: boolean
  /** Its address is known only once, so no link closes the page. */
  staysOpen?: boolean
  /** Called once the client has closed the page. Only an iPhone tells of that: elsewhere it is called as one opens. */
  onClosed?: () => void
}

interface Page {
  staysOpen: boolean
  /** From when the phone is asked for it until that tells of its end. */
  isThere?: boolean
}

/** Milliseconds within which an iPhone tells that it has closed a page. */
const closingTime = 1000

/**
 * What an iPhone shows over the app, or will again when pages may come back. On Android a page is an app of its own,
 * and counts as closed.
 */
const pages = new Set<Page>()
/** The one of them that is there now. */
let shown: Page | undefined
/** How many things keep pages away at the moment, such as the lock. */
let concealers = 0
/** Exists for as long as there is one, and settles then. */
let absence: Promise<void> | undefined
let endAbsence = () => {}

const takeAway = async () => {
  if (!shown) return
  const page = shown
  shown = undefined
  const silence = new Promise<'silence'>((resolve) => setTimeout(resolve, closingTime, 'silence'))
  try {
    const answer = await Promise.race([dismissBrowser(), silence])
    // So iOS refuses to close a page that is still sliding in. The next lock must take that away.
    if (answer === 'silence' && page.isThere) shown ??= page
  } catch {
    // The client has just closed it.
  }
}

/** Closes these pages for good. */
const end = async (leaving: Page[]) => {
  for (const page of leaving) pages.delete(page)
  if (shown && leaving.includes(shown)) await takeAway()
}

export const browser = {
  /** Shows a web page over the app; answers, once the page has opened or closed, whether it could. */
  open: async (
    url: string,
    { isPrivate = false, staysOpen = false, onClosed, ...options }: PageOptions = {},
  ) => {
    if (!isWebAddress(url)) return false
    // Through the library's proxy all pages are alike to Android, which would show the one that is open already.
    const android = { useProxyActivity: false, showInRecents: !isPrivate }
    const page: Page = { staysOpen }
    pages.add(page)
    // A page that was taken away comes back with the client, as does one that is asked for meanwhile.
    while (pages.has(page)) {
      if (absence) {
        await absence
        continue
      }
      // Whoever presses twice asks for a page while the first one is still opening, and gets none.
      shown ??= page
      page.isThere = true
      const result = await openBrowserAsync(url, { ...options, ...android })
        .catch(() => undefined)
        .finally(scenes.lookAway())
      page.isThere = false
      if (shown === page) shown = undefined
      if (result?.type === 'dismiss') continue
      pages.delete(page)
      if (result?.type === 'cancel' || result?.type === 'opened') onClosed?.()
      return result !== undefined
    }
    return true
  },

  /** Whether a page lies over the app, or comes back there. */
  isOpen: () => pages.size > 0,

  /** Takes the page away, which an iPhone would show above all that the app draws. Returns how to open it again. */
  conceal: () => {
    concealers += 1
    absence ??= new Promise((resolve) => {
      endAbsence = resolve
    })
    takeAway()
    return () => {
      concealers -= 1
      if (concealers) return
      absence = undefined
      endAbsence()
    }
  },

  /** For a link, whose target would open under the page: closes it for good. Settles once it has gone. */
  giveWay: () => end([...pages].filter(({ staysOpen }) => !staysOpen)),

  /** For a sign-out: closes every page for good. */
  close: () => end([...pages]),
}
