let counter = 0

const forgetters: (() => void)[] = []

/** Counts sign-outs. */
export const session = {
  current: () => counter,
  end: () => {
    counter += 1
    for (const forget of forgetters) forget()
  },
  /** For a module that keeps something of the client outside the store. */
  onEnd: (forget: () => void) => {
    forgetters.push(forget)
  },
  /**
   * For whoever waits for an answer: called before the wait, and what it returns after it. True then means that
   * the answer belongs to a client who has left, and is to be dropped.
   */
  watch: () => {
    const startedIn = counter
    return () => counter !== startedIn
  },
}
