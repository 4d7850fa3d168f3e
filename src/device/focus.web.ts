import type { focus as phone } from './focus'

const moveTo = (view: unknown) => {
  if (!globalThis.document || !(view instanceof HTMLElement)) return
  if (view.tabIndex < 0) {
    // Nothing to operate, so no ring is shown.
    view.tabIndex = -1
    view.style.outline = 'none'
  }
  view.focus({ preventScroll: true })
}

export const focus: typeof phone = {
  moveTo,
  remember: () => {
    const place = globalThis.document?.activeElement as HTMLElement | null | undefined
    // Only something that can be operated is a place of the client's own choice.
    return (otherwise) => moveTo(place?.isConnected && place.tabIndex >= 0 ? place : otherwise)
  },
}
