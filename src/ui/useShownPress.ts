import { useLayoutEffect, useState } from 'react'
import { scenes } from '@/device'
import type { Burst } from './useSinglePress'
import { isPromise, useSinglePress } from './useSinglePress'

/** Milliseconds after which something that runs needs a sign. On a fast line it ends before. */
const patience = 300

/** The sign that an answer is on its way, where there is no better one. */
export const faded = { opacity: 0.4 }

/**
 * Whether something has run for so long that it needs a sign. It goes when nothing runs any more, but stays for a moment
 * from when it came, so that it never just flashes. None is needed while the phone shows a page or a question of its own.
 */
export const useLongRun = (isRunning: boolean) => {
  const [sign, setSign] = useState<'new' | 'seen'>()
  if (sign === 'seen' && !isRunning) setSign(undefined)
  const isTimed = isRunning || sign === 'new'
  // Ended as the answer is drawn: a timer that is due by then would bring the sign back.
  useLayoutEffect(() => {
    if (!isTimed) return
    const next = sign ? 'seen' : 'new'
    const timer = setInterval(() => setSign(scenes.isLaidOver() ? undefined : next), patience)
    return () => clearInterval(timer)
  }, [isTimed, sign])
  return sign !== undefined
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
