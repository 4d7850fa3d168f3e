import { useRef } from 'react'
import { session } from '@/services'
import { NetworkActions } from '@/store'
import { useAppDispatch } from '../io/useAppDispatch'

/** Notes in the store when a set of loads begins and when all of them have ended, however they ended. */
export const useBatch = (key: string) => {
  const dispatch = useAppDispatch()
  const lastRun = useRef(0)

  const runBatch = async (startLoads: () => Promise<unknown>[]) => {
    const isSignedOut = session.watch()
    lastRun.current += 1
    const run = lastRun.current
    dispatch(NetworkActions.setIOBatchStatus({ key, loading: true }))
    await Promise.allSettled(startLoads())
    // While runs overlap, only the newest one ends the batch: it asked for what holds now.
    const isLast = run === lastRun.current && !isSignedOut()
    if (isLast) dispatch(NetworkActions.setIOBatchStatus({ key, loading: false }))
  }

  return { runBatch }
}
