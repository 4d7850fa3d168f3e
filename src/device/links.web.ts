import { getScheme, isOpenable, ownSchemes, toQuery } from './addresses'
import { arrivals } from './arrivals'
import { build } from './build'
import type { links as phone } from './links'
import { log } from './log'
import { openTab } from './openTab'
import { testSwitches } from './testSwitches'

testSwitches.openLink = arrivals.tell

const showHome = () => globalThis.history.replaceState(globalThis.history.state, '', '/')

/** As on a phone, a link starts the app once: a reload must not follow it again, nor the address keep its token. */
const takeAddress = () => {
  if (!globalThis.document) return null
  const { href } = globalThis.location
  showHome()
  // The history entry below (see `back.web.ts`) still has the link's address.
  addEventListener('popstate', showHome)
  return href
}

export const links: typeof phone = {
  // Nothing is awaited before the tab opens: browsers allow that only within the press.
  openURL: async (url) => {
    if (!isOpenable(url)) return false
    // As the phone does, the app's own link comes back to the app.
    if (ownSchemes.includes(getScheme(url) ?? '')) arrivals.tell(url)
    else openTab(url)
    return true
  },
  openSettings: async () => log.add('link', 'settings'),
  getInitialURL: async () => takeAddress(),
  onURL: arrivals.listen,
  createURL: (path, query = {}) =>
    `${globalThis.location?.origin ?? `${build.scheme}:/`}/${path}${toQuery(query)}`,
}
