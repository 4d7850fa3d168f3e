import { useEffect, useLayoutEffect, useRef } from 'react'
import type { Polling } from './createPolling'
import { createPolling } from './createPolling'

/**
 * Looks again and again, one attempt at a time, until one is done or the time is up. It always uses the functions of
 * the latest drawing, and calls nothing back after `stop`, a sign-out or the end of its screen.
 */
export const useRetryAction = <Value>(polling: Polling<Value>) => {
  const latest = useRef(polling)
  const endRun = useRef<() => void>(undefined)
  const isGone = useRef(false)
  useLayoutEffect(() => {
    latest.current = polling
  })
  useLayoutEffect(() => {
    isGone.current = false
    return () => {
      isGone.current = true
    }
  }, [])
  useEffect(() => () => endRun.current?.(), [])

  const stop = () => endRun.current?.()

  /** Begins anew, even during a run: the result of the attempt under way is then ignored. */
  const start = () => {
    stop()
    if (!isGone.current) endRun.current = createPolling(() => latest.current)
  }

  return { start, stop }
}
