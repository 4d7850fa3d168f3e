const frameTime = 16

const running = new Set<() => void>()
let isAppAlive = false

const track =
  <Timer>(start: (run: () => void) => Timer, clear: (timer: Timer) => void) =>
  (...values: unknown[]) => {
    const timer: Timer = Reflect.apply(start, globalThis, values)
    if (isAppAlive) running.add(() => clear(timer))
    else clear(timer)
    return timer
  }

Object.assign(globalThis, {
  setTimeout: track(setTimeout, clearTimeout),
  setInterval: track(setInterval, clearInterval),
  setImmediate: track(setImmediate, clearImmediate),
  requestAnimationFrame: (draw: (time: number) => void) =>
    setTimeout(() => draw(performance.now()), frameTime),
})

export const allowTimers = () => {
  isAppAlive = true
}

/** Works out the animated styles for each frame, as a phone does. Jest alone does it only when a value changes. */
export const animateEachFrame = () => setInterval(() => Reflect.get(globalThis, '__mapperRun')?.(), frameTime)

/** The app's timers end with it, also those that its last promises still set. */
export const endTimers = () => {
  isAppAlive = false
  for (const clear of running) clear()
  running.clear()
}
