/** Milliseconds without a touch after which a signed-in client must unlock again. */
export const screenLockTimeout = 120_000

/** Milliseconds in which the navigators for another sign-in state come to stand. */
export const navigationRenderDelay = 50

export const wait = (milliseconds: number) =>
  new Promise<void>((resolve) => setTimeout(resolve, milliseconds))
