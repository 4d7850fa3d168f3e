let counter = 0

/** Counts sign-outs. */
export const session = {
  current: () => counter,
  end: () => {
    counter += 1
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
