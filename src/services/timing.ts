/** Milliseconds without a touch after which a signed-in client must unlock again. */
const screenLockTimeout = 120_000

/**
 * Whether a moment is at most `limit` milliseconds away. One that lies further ahead was noted before the clock was
 * turned back; nobody knows how long ago that was, so it counts as old.
 */
export const isRecent = (time: number, limit = screenLockTimeout) => Math.abs(Date.now() - time) <= limit

const longestPause = 5 * 60_000

/** Milliseconds to wait before the next try, after so many failures in a row. */
export const getRetryPause = (failures: number) => Math.min(1000 * 2 ** failures, longestPause)

/** Milliseconds that the navigators need to change after a client has signed in or out. */
export const navigationRenderDelay = 50

/** Milliseconds for which a toast stands. */
export const readingTime = 4000

export const wait = (milliseconds: number) =>
  new Promise<void>((resolve) => setTimeout(resolve, milliseconds))

/** Milliseconds for which a reload may hold up a client whose change, code or password has been accepted. */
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
