/** Milliseconds without a touch after which a signed-in client must unlock again. */
const screenLockTimeout = 120_000

/**
 * Whether the lock still lets this moment count. One that lies as far ahead says that the clock was turned
 * back: how long it is ago, nobody knows.
 */
export const isRecent = (time: number, limit = screenLockTimeout) => Math.abs(Date.now() - time) <= limit

const longestPause = 5 * 60_000

/** Milliseconds until what has failed so often in a row is asked for again. */
export const getRetryPause = (failures: number) => Math.min(1000 * 2 ** failures, longestPause)

/** Milliseconds in which the navigators for another sign-in state come to stand. */
export const navigationRenderDelay = 50

/** Milliseconds for which a toast stands. */
export const readingTime = 4000

export const wait = (milliseconds: number) =>
  new Promise<void>((resolve) => setTimeout(resolve, milliseconds))

/** Milliseconds for which a reload may hold up a client whose code, phrase or password has been accepted. */
const reloadPatience = 3000

/** Waits for a reload, but not for one that hangs: that goes on by itself. */
export const waitForReload = (reload: Promise<unknown> | undefined) =>
  new Promise<void>((resolve) => {
    const timer = setTimeout(resolve, reloadPatience)
    const end = () => {
      clearTimeout(timer)
      resolve()
    }
    Promise.resolve(reload).then(end, end)
  })
