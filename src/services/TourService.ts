type Anchor = object

const anchors = new Map<string, Anchor>()
let shown: string | undefined
const listeners = new Set<() => void>()

const change = (id: string | undefined) => {
  shown = id
  for (const listener of [...listeners]) listener()
}

/** Opens and closes the tips of the tour by their ids, one at a time. */
export const TourService = {
  /** A tip whose item isn't there yet waits for it. */
  showTip: change,
  closeTip: () => change(undefined),
  /** Called by the items that tips point at; of two with one id the later counts. Returns how to leave. */
  register: (id: string, anchor: Anchor) => {
    anchors.set(id, anchor)
    change(shown)
    return () => {
      if (anchors.get(id) === anchor) anchors.delete(id)
    }
  },
  isShown: (anchor: Anchor) => shown !== undefined && anchors.get(shown) === anchor,
  subscribe: (listener: () => void) => {
    listeners.add(listener)
    return () => {
      listeners.delete(listener)
    }
  },
}
