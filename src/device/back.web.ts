import type { BackPressHandler, back as phone } from './back'
import { holdBack, passOverIfHeld } from './backHold'
import { testSwitches } from './testSwitches'

const handlers: BackPressHandler[] = []

const press = () => [...handlers].reverse().some((handler) => handler())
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

const add: (typeof phone)['add'] = (handler, { isFromLock } = {}) => {
  const ask = passOverIfHeld(handler, isFromLock)
  handlers.push(ask)
  return () => {
    const index = handlers.indexOf(ask)
    if (index >= 0) handlers.splice(index, 1)
  }
}

export const back: typeof phone = {
  add,
  hold: () => holdBack(add),
}
