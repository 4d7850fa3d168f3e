let counter = 0

/**
 * Counts sign-outs. Whoever waits for an answer notes the number before and drops the answer when it has
 * changed: it belongs to a client who has left.
 */
export const session = {
  current: () => counter,
  end: () => {
    counter += 1
  },
}
