import { NavigationContext } from '@react-navigation/native'
import { useContext, useLayoutEffect, useRef, useState } from 'react'
import { isJustNow, scenes } from '@/device'
import { SheetFocusContext } from './SheetFocusContext'

/** Which press counts of those that come within 50 ms: the first, at once, or the last. Without it each does. */
export type Burst = 'first' | 'last'

const burstTime = 50

export const isPromise = (outcome: unknown) =>
  typeof (outcome as PromiseLike<unknown> | undefined)?.then === 'function'

/** Kept outside React's state: two presses in one tick must know of each other. */
const createGate = () => {
  let timer: ReturnType<typeof setTimeout> | undefined
  let isRunning = false
  let lastRun = Number.NEGATIVE_INFINITY
  const run = async (action: () => unknown) => {
    lastRun = performance.now()
    const outcome = action()
    // What is done at once can be pressed again at once.
    if (!isPromise(outcome)) return
    isRunning = true
    try {
      await outcome
    } finally {
      isRunning = false
    }
  }
  return (action: () => unknown, burst?: Burst) => {
    if (isRunning) return undefined
    if (!burst) return run(action)
    const isFirst = timer === undefined
    const scene = scenes.count()
    const isHurried = isJustNow(lastRun)
    clearTimeout(timer)
    timer = setTimeout(() => {
      timer = undefined
      // A busy app may show only now what the last press has brought: this one was meant for what was there before.
      if (burst === 'last' && (!isHurried || scenes.count() === scene)) run(action)
    }, burstTime)
    return isFirst && burst === 'first' ? run(action) : undefined
  }
}

/**
 * A press handler that ignores further presses until its action has settled, and all presses on a screen without the
 * focus or on a sheet that is closing.
 */
export const useSinglePress = (action: (() => unknown) | null | undefined, burst?: Burst) => {
  const navigation = useContext(NavigationContext)
  const hasSheetFocus = useContext(SheetFocusContext)
  const [press] = useState(createGate)
  const latest = useRef(action)
  useLayoutEffect(() => {
    latest.current = action
  })
  return () =>
    press(() => {
      if (!hasSheetFocus() || (navigation && !navigation.isFocused())) return undefined
      return latest.current?.()
    }, burst)
}
