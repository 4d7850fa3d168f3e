import { useLayoutEffect } from 'react'
import { createValue } from './createValue'

/** How long phones wait for the second tap of a double tap. By then nobody has seen what the first tap has brought. */
export const doubleTapTime = 300 // ms

/** Whether the client can't have seen yet what came at `time`. A time that lies ahead counts as long ago. */
export const isJustNow = (time: number, now = performance.now()) => now >= time && now - time < doubleTapTime

/** How far from its last spot a hurried finger lands, in points. */
export const fingerWidth = 24

const count = createValue(0)
let covers = 0
let shownAt = Number.NEGATIVE_INFINITY

const change = () => {
  if (covers) return
  shownAt = performance.now()
  count.set(count.get() + 1)
}

/** Counts what comes to show in place of something else: a screen, a sheet, the next step of either. */
export const scenes = {
  count: count.get,
  subscribe: count.subscribe,
  change,
  /** For the app lock: what changes below it comes to show only when the returned function is called. */
  cover: () => {
    change()
    covers += 1
    return () => {
      covers -= 1
      change()
    }
  },
}

/** Counts another scene whenever `name` changes, and when the component goes. */
export const useScene = (name: unknown) => {
  useLayoutEffect(() => {
    change()
    return change
  }, [name])
}

/**
 * Returns a check that is true for a press on the last one's spot if another scene shows there since, and the client
 * can't have seen it: it has only just come, or they tap on without a pause. The press was meant for what lay there
 * before. `time` is when the finger pressed, as a busy app hears of it late.
 */
export const createHurryCheck = () => {
  let last = { x: 0, y: 0, time: Number.NEGATIVE_INFINITY, scene: 0 }
  return (x: number, y: number, time: number) => {
    const isOther = scenes.count() !== last.scene && Math.hypot(x - last.x, y - last.y) <= fingerWidth
    const isUnseen = isJustNow(last.time, time) || isJustNow(shownAt)
    const isHurried = isOther && isUnseen
    last = isHurried ? { ...last, time } : { x, y, time, scene: scenes.count() }
    return isHurried
  }
}
