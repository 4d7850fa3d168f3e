import type { back as phone } from './back'
import { addBackHandler, holdBack, press } from './backHold'
import { putAway, startAnew } from './startAnew'
import { testSwitches } from './testSwitches'

testSwitches.pressBack = press

// A browser tells of its back button only when that leaves a history entry: one with the same address lies on top.
const isOnTop = () => Boolean(globalThis.history.state?.isBackEntry)
const keepEntryOnTop = () => {
  if (!isOnTop()) globalThis.history.pushState({ isBackEntry: true }, '')
}

/**
 * A browser may bring the whole page back as it was left, with balances and a client of that time. The app starts anew,
 * as after any other way back to it.
 */
const handleReturn = ({ persisted }: PageTransitionEvent) => {
  if (persisted) startAnew()
}

const listen = () => {
  // Safari tells a page that it has kept first that it is in sight, and then that it is back.
  addEventListener('pagehide', ({ persisted }) => persisted && putAway())
  addEventListener('pageshow', handleReturn)
  addEventListener('popstate', () => {
    if (isOnTop()) return
    if (press()) globalThis.history.forward()
    else globalThis.history.back()
  })
  // Not before the first touch or key: Safari passes over an entry that nobody's press has asked for, and leaves the app.
  // If there is no earlier page to go back to, the app stays open: the next touch puts the entry back.
  addEventListener('pointerdown', keepEntryOnTop)
  const handleKey = (event: KeyboardEvent) => {
    keepEntryOnTop()
    // Later, since other handlers of the key may call `preventDefault`.
    if (event.key === 'Escape' && !event.isComposing) setTimeout(() => event.defaultPrevented || press())
  }
  // Captured on the way down: text inputs let no key bubble up.
  addEventListener('keydown', handleKey, { capture: true })
}
if (globalThis.document) listen()

export const back: typeof phone = {
  add: addBackHandler,
  hold: () => holdBack(addBackHandler),
}
