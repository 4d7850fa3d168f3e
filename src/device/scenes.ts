import { useLayoutEffect } from 'react'
import { createValue } from './createValue'

/** How long phones wait for the second tap of a double tap. By then nobody has seen what the first tap has brought. */
const seeingTime = 300 // ms
/** What nobody has asked for must be read first. Browsers hold their own questions back for as long. */
const readingTime = 1000 // ms
/** The phone tells that its own pages and questions have gone when they only begin to leave. */
const leavingTime = 500 // ms
/** A sheet may never tell that it has come: by then it counts as there. A busy phone takes seconds. */
const longestWay = 5000 // ms
/** How far from its last spot a hurried finger lands, in points. */
export const fingerWidth = 24

/** Where the client has pressed: a spot of the screen, or the phone's back button. */
type Spot = 'back' | { x: number; y: number }

interface Press {
  spot: Spot
  /** What was pressed can be as wide as the screen, and so the spot is the whole row. */
  isWide: boolean
}

/** What takes no press yet: the place of the last press, or, if it has come unasked, everything. */
interface Veil extends Press {
  isWhole: boolean
}

const veil = createValue<Veil | undefined>(undefined)

/** Whether `time` has only just passed. One that lies ahead counts as long ago. */
export const isJustNow = (time: number, now = performance.now()) => now >= time && now - time < seeingTime

const isNear = (spot: Spot, { spot: other, isWide }: Press) =>
  spot === 'back' || other === 'back'
    ? spot === other
    : (isWide || Math.abs(spot.x - other.x) <= fingerWidth) && Math.abs(spot.y - other.y) <= fingerWidth

let count = 0
let last: Press & { time: number; scene: number } = {
  spot: 'back',
  isWide: false,
  time: -seeingTime,
  scene: 0,
}
let timer: ReturnType<typeof setTimeout> | undefined
let liftsAt = 0
/** What is still on its way to the screen. */
const coming = new Set<object>()
let locks = 0
/** How often something has come unasked, and how much of that the client has seen before the lock. */
let unasked = 0
let seenBeforeLock = 0
/** How to tell of the end of each thing that the phone has laid over the app. */
const overlays = new Set<() => void>()

const lift = () => {
  if (locks || !coming.size) veil.set(undefined)
}

/** Veils for so long, or for as long as it is veiled already. */
const draw = (time: number, isUnasked = false) => {
  const now = performance.now()
  const current = veil.get()
  liftsAt = current ? Math.max(liftsAt, now + time) : now + time
  const { spot, isWide } = last
  veil.set({ spot, isWide, isWhole: isUnasked || Boolean(current?.isWhole) })
  clearTimeout(timer)
  timer = setTimeout(lift, liftsAt - now)
}

/** How much has come unasked that the client has had the time to read. */
const countSeen = () => unasked - (veil.get()?.isWhole ? 1 : 0)

/** Something shows in full from now on. */
const stand = (isUnasked: boolean) => {
  if (isUnasked) unasked += 1
  if (!locks) draw(isUnasked ? readingTime : seeingTime, isUnasked)
}

const change = (isUnasked = false) => {
  if (!locks) count += 1
  stand(isUnasked)
}

/**
 * A press counts only for what the client has seen. So what comes to show in place of something else, be it a screen, a
 * sheet or the next step of either, takes no press at first: none on the spot of the last one, which was for what lay
 * there before, and none at all if nobody has asked for it.
 */
export const scenes = {
  count: () => count,
  veil,
  /** Something else shows from now on. */
  change,
  /** Something else is on its way. Returns what to call once it stands there, or no longer comes. */
  expect: (isUnasked = false) => {
    change(isUnasked)
    const own = {}
    coming.add(own)
    const arrive = () => {
      clearTimeout(limit)
      // No other scene: a button that was pressed on the way is still the same.
      if (coming.delete(own)) stand(isUnasked)
    }
    const limit = setTimeout(arrive, longestWay)
    return arrive
  },
  /** For the app lock: what changes below it comes to show only when the returned function is called. */
  cover: () => {
    if (!locks) seenBeforeLock = countSeen()
    veil.set(undefined)
    change()
    locks += 1
    return () => {
      locks -= 1
      if (!locks) change(unasked !== seenBeforeLock)
    }
  },
  /** For what else covers the app. Returns what to call as it goes: what has come unasked below shows only then. */
  layOver: () => {
    const before = unasked
    change()
    return () => change(unasked !== before)
  },
  /**
   * For what the phone itself lays over the app, be it another app, a page or a question. Returns what to call as it
   * goes. That may come late or never: a press that reaches the app shows as well that nothing lies over it.
   */
  lookAway: () => {
    const seen = countSeen()
    const lookBack = () => {
      if (overlays.delete(lookBack) && unasked !== seen) setTimeout(scenes.expect(true), leavingTime)
    }
    overlays.add(lookBack)
    return lookBack
  },
  /** Whether the phone shows something of its own, as far as one can tell. */
  isLaidOver: () => overlays.size > 0,
  /** The last press was on something wide. */
  widen: () => {
    last.isWide = true
  },
  /**
   * Told of each press, answers whether it must do nothing. Who taps on without a pause hasn't looked yet. `time` is
   * when the finger pressed, since a busy app hears of it late.
   */
  ignores: (spot: Spot, time: number) => {
    for (const lookBack of overlays) lookBack()
    const current = veil.get()
    const isVeiled = current && (current.isWhole || isNear(spot, current))
    const isHurried = count !== last.scene && isNear(spot, last) && isJustNow(last.time, time)
    const isIgnored = isVeiled || isHurried
    last = isIgnored ? { ...last, spot, time } : { spot, isWide: false, time, scene: count }
    if (isIgnored) draw(seeingTime)
    else lift()
    return isIgnored
  },
}

/** Counts another scene whenever `name` changes, and when the component goes. */
export const useScene = (name: unknown, { isUnasked = false } = {}) => {
  useLayoutEffect(() => {
    change(isUnasked)
    return () => change()
  }, [name])
}
