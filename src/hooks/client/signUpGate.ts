let running: Promise<void> | undefined

/** One sign-up at a time, however often it is asked for. */
export const signUpOnce = (signUp: () => Promise<void>) => {
  running ??= signUp().finally(() => {
    running = undefined
  })
  return running
}

/** From the request until the new client's first journey has started: no other may start meanwhile. */
export const isSigningUp = () => running !== undefined
