const listeners = new Set<(url: string) => void>()

/** Links that reach the running app. */
export const arrivals = {
  /** False while the app doesn't listen yet. */
  tell: (url: string) => {
    for (const listener of [...listeners]) listener(url)
    return listeners.size > 0
  },
  listen: (listener: (url: string) => void) => {
    listeners.add(listener)
    return () => {
      listeners.delete(listener)
    }
  },
}
