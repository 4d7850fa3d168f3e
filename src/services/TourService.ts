import { createValue } from '@/device'

type Anchor = object

const anchors = new Map<string, Anchor>()
const shown = createValue<string | undefined>(undefined)
let running = 0

/** Opens and closes the tips of the tour by their ids, one at a time. */
export const TourService = {
  /** A tour runs from its first tip to its last, also between two of them. Returns how to end it. */
  begin: () => {
    running += 1
    return () => {
      running -= 1
    }
  },
  isRunning: () => running > 0,
  /** When the tip's item isn't on the screen yet, the tip appears together with it. */
  showTip: (id: string) => shown.set(id),
  closeTip: () => shown.set(undefined),
  /** Called by the items that tips point at; of two with one id the later counts. Returns how to leave. */
  register: (id: string, anchor: Anchor) => {
    anchors.set(id, anchor)
    shown.set(shown.get())
    return () => {
      if (anchors.get(id) === anchor) anchors.delete(id)
    }
  },
  isShown: (anchor: Anchor) => {
    const id = shown.get()
    return id !== undefined && anchors.get(id) === anchor
  },
  subscribe: shown.subscribe,
}
