/** Milliseconds without a touch after which a signed-in client must unlock again. */
export const screenLockTimeout = 120_000
