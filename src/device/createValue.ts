/** A value that tells when it is replaced, as `useSyncExternalStore` wants it. */
export const createValue = <Value>(start: Value) => {
  let value = start
  const listeners = new Set<() => void>()
  return {
    get: () => value,
    set: (next: Value) => {
      value = next
      for (const listener of [...listeners]) listener()
    },
    subscribe: (listener: () => void) => {
      listeners.add(listener)
      return () => {
        listeners.delete(listener)
      }
    },
  }
}
