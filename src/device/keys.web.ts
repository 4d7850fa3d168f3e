/*
 * Presses focused controls by key where the browser doesn't, and remembers whether a key or a
 * pointer came last. `watch` must run first: its two page-wide listeners set the shared flag, so
 * until then `areInUse` stays false.
 */
import type { keys as phone } from './keys'
import { place } from './place'

/** Which roles each key presses. React Native leaves that to the browser, which does it only for its own elements. */
const pressedBy: Record<string, string> = {
  ' ': '[role=checkbox], [role=radio], [role=switch], [role=tab]',
  Enter: '[role=link]',
}

const isPlain = ({ altKey, ctrlKey, metaKey, repeat }: KeyboardEvent) =>
  !(altKey || ctrlKey || metaKey || repeat)

let areInUse = false

const handleKey = (event: KeyboardEvent) => {
  areInUse = true
  const { key, target } = event
  const roles = pressedBy[key]
  // The browser itself presses links and inputs; a click from here would press them twice.
  if (!roles || !(target instanceof HTMLElement) || target.matches('a, input') || !target.matches(roles))
    return
  // Otherwise Space would scroll the page.
  event.preventDefault()
  // A held key repeats, yet clicks once.
  if (isPlain(event)) target.click()
}

const handleTouch = (event: PointerEvent) => {
  areInUse = false
  place.note(event)
}

export const keys: typeof phone = {
  watch: () => {
    if (!globalThis.document) return
    addEventListener('keydown', handleKey, { capture: true })
    addEventListener('pointerdown', handleTouch, { capture: true })
  },
  areInUse: () => areInUse,
  listen: (view, onKey) => {
    if (!globalThis.document || !(view instanceof HTMLElement)) return () => {}
    const tell = (event: KeyboardEvent) => {
      // Asked at each key, since the view may become `inert` while the listener lives.
      if (isPlain(event) && !view.closest('[inert]')) onKey(event.key)
    }
    addEventListener('keydown', tell)
    return () => removeEventListener('keydown', tell)
  },
}
