import { useLayoutEffect } from 'react'
import { createValue } from './createValue'

/** As long as a phone waits for the second of two taps: by then nobody has seen what the first one has brought. */
export const doubleTapTime = 300 // ms

/** How far from its last spot a hurried finger lands, in points. */
export const fingerWidth = 24

const count = createValue(0)
let covers = 0

const change = () => {
  if (!covers) count.set(count.get() + 1)
}

/** Counts what comes to show in place of something else: a screen, a sheet, the next step of either. */
export const scenes = {
  count: count.get,
  subscribe: count.subscribe,
  change,
  /** Nothing comes to show under the app lock, until what this returns is called. */
  cover: () => {
    change()
    covers += 1
    return () => {
      covers -= 1
      change()
    }
  },
}

/** Tells that another scene shows as often as `name` changes, and when it goes. */
export const useScene = (name: unknown) => {
  useLayoutEffect(() => {
    change()
    return change
  }, [name])
}

/**
 * Tells the second of two hurried presses on one spot, when another scene shows since the first. It was meant for what
 * lay there before. `time` is that of the finger: a busy app hears of a press late.
 */
export const createHurryCheck = () => {
  let last = { x: 0, y: 0, time: Number.NEGATIVE_INFINITY, scene: 0 }
  return (x: number, y: number, time: number) => {
    const isHurried = time - last.time < doubleTapTime && Math.hypot(x - last.x, y - last.y) <= fingerWidth
    if (isHurried && scenes.count() !== last.scene) return true
    last = { x, y, time, scene: scenes.count() }
    return false
  }
}
