const listeners = new Set<() => void>()

/** Tells that the client types. A phone has no other event for the keys of its own keyboard. */
export const typing = {
  /** Makes a field's `onChange` tell. */
  heardBy:
    <Event>(onChange?: (event: Event) => void) =>
    (event: Event) => {
      for (const listener of [...listeners]) listener()
      onChange?.(event)
    },
  listen: (listener: () => void) => {
    listeners.add(listener)
    return () => {
      listeners.delete(listener)
    }
  },
}
