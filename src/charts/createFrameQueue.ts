/** Runs the latest of the steps asked for before the next frame and drops the others. */
export const createFrameQueue = () => {
  let latest: (() => void) | undefined
  return (run: () => void) => {
    if (!latest)
      requestAnimationFrame(() => {
        const step = latest
        latest = undefined
        step?.()
      })
    latest = run
  }
}
