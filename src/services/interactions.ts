import { crash } from '@/device'

// An animation that never tells its end (a screen closed halfway) must not hold the work for ever.
const longest = 1000

const waiting: (() => void)[] = []
let running = 0

const runWaiting = () => {
  while (!running) {
    const run = waiting.shift()
    if (!run) return
    try {
      run()
    } catch (error) {
      crash.captureException(error)
    }
  }
}

/** Tells that an animation or a gesture has begun; returns what to call at its end. */
export const startInteraction = () => {
  let isOver = false
  const end = () => {
    if (isOver) return
    isOver = true
    clearTimeout(timer)
    running -= 1
    runWaiting()
  }
  const timer = setTimeout(end, longest)
  running += 1
  return end
}

/** Runs what can wait once nothing moves on the screen, in the order asked for; never at once. */
export const afterInteractions = (run: () => void) => {
  waiting.push(run)
  setTimeout(runWaiting)
}
