import type { back as phone } from './back'
import { addBackHandler, holdBack, press } from './backHold'
import { testSwitches } from './testSwitches'

testSwitches.pressBack = press

// The browser's back needs a history entry that it may leave: one with the same address lies on top.
const isOnTop = () => Boolean(globalThis.history.state?.isBackEntry)
const keepEntryOnTop = () => {
  if (!isOnTop()) globalThis.history.pushState({ isBackEntry: true }, '')
}

const listen = () => {
  keepEntryOnTop()
  addEventListener('popstate', () => {
    if (isOnTop()) return
    if (press()) globalThis.history.forward()
    else globalThis.history.back()
  })
  // A first page has nothing to go back to: the entry returns with the next touch.
  addEventListener('pointerdown', keepEntryOnTop)
  const handleKey = (event: KeyboardEvent) => {
    // Once all others have had their say.
    if (event.key === 'Escape' && !event.isComposing) setTimeout(() => event.defaultPrevented || press())
  }
  // Text inputs let no key get any further.
  addEventListener('keydown', handleKey, { capture: true })
}
if (globalThis.document) listen()

export const back: typeof phone = {
  add: addBackHandler,
  hold: () => holdBack(addBackHandler),
}
