let counter = 0

const forgetters: (() => void)[] = []

/** Tells whether the client has signed out since, by counting the sign-outs. */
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
   * Call it before you wait for an answer, and call what it returns afterwards. True then means that the client has
   * signed out meanwhile, so the answer must be dropped.
   */
  watch: () => {
    const startedIn = counter
    return () => counter !== startedIn
  },
}
