import { useState } from 'react'
import type { Burst } from './useSinglePress'
import { isPromise, useSinglePress } from './useSinglePress'

/** Milliseconds after which a press that still runs needs a plainer sign. On a fast line the answer comes before. */
const patience = 300

/** The sign that a press waits for its answer, where there is no better one. */
export const faded = { opacity: 0.4 }

/**
 * A single press that can be seen: while it runs it keeps its look (`isRunning`), and when that takes longer it shows at
 * a glance that an answer is on its way (`isWaiting`).
 */
export const useShownPress = (action: (() => unknown) | null | undefined, burst?: Burst) => {
  const [isRunning, setRunning] = useState(false)
  const [isWaiting, setWaiting] = useState(false)
  const press = useSinglePress(() => {
    const outcome = action?.()
    if (!isPromise(outcome)) return undefined
    setRunning(true)
    const timer = setTimeout(() => setWaiting(true), patience)
    return Promise.resolve(outcome).finally(() => {
      clearTimeout(timer)
      setRunning(false)
      setWaiting(false)
    })
  }, burst)
  return { press, isRunning, isWaiting }
}
