/** Milliseconds without a touch after which a signed-in client must unlock again. */
const screenLockTimeout = 120_000

/**
 * Whether the lock still lets this moment count. One that lies as far ahead says that the clock was turned
 * back: how long it is ago, nobody knows.
 */
export const isRecent = (time: number) => Math.abs(Date.now() - time) <= screenLockTimeout

/** Milliseconds in which the navigators for another sign-in state come to stand. */
export const navigationRenderDelay = 50

export const wait = (milliseconds: number) =>
  new Promise<void>((resolve) => setTimeout(resolve, milliseconds))
