import { useEffect, useState } from 'react'
import { scenes } from '@/device'
import type { Burst } from './useSinglePress'
import { isPromise, useSinglePress } from './useSinglePress'

/** Milliseconds after which something that runs needs a sign. On a fast line it ends before. */
const patience = 300

/** The sign that an answer is on its way, where there is no better one. */
export const faded = { opacity: 0.4 }

/**
 * Whether something has run for so long that it needs a sign. A sign that has come stays for a moment, so that it never
 * just flashes. None is needed while the phone shows a page or a question of its own.
 */
export const useLongRun = (isRunning: boolean) => {
  const [isLong, setLong] = useState(false)
  useEffect(() => {
    if (!isRunning && !isLong) return
    const timer = setInterval(() => setLong(isRunning && !scenes.isLaidOver()), patience)
    return () => clearInterval(timer)
  }, [isRunning, isLong])
  return isLong
}

/**
 * A single press that can be seen: while it runs it keeps its look (`isRunning`), and when that takes longer it shows at
 * a glance that an answer is on its way (`isWaiting`).
 */
export const useShownPress = (action: (() => unknown) | null | undefined, burst?: Burst) => {
  const [isRunning, setRunning] = useState(false)
  const isWaiting = useLongRun(isRunning)
  const press = useSinglePress(() => {
    const outcome = action?.()
    if (!isPromise(outcome)) return undefined
    setRunning(true)
    return Promise.resolve(outcome).finally(() => setRunning(false))
  }, burst)
  return { press, isRunning, isWaiting }
}
