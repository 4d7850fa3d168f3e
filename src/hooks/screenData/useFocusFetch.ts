import { useEffect, useEffectEvent } from 'react'
import { getRetryPause } from '@/services'
import {
  getBatchFailures,
  getIOBatchStatus,
  getLastFetchedAt,
  isBatchOutdated,
  isBatchRunning,
} from '@/store'
import { useAppSelector } from '../io/useAppSelector'
import { useAppStore } from '../io/useAppStore'
import type { Load } from '../io/useIO'
import { isFreshNow } from './useFreshness'
import { useIsShown } from './useIsShown'
import type { Loaded } from './useKeyedLoad'
import { useKeyedLoad } from './useKeyedLoad'

/**
 * Loads whenever the client comes to the screen, or back to the app with the screen open, unless its data are fresh by
 * then, and whenever they are marked as outdated.
 * A failed load is repeated, with growing pauses, while the client stays, and when they come back. `load` hands on to
 * each of its calls whether the client has pressed for it.
 */
export const useFocusFetch = (
  load: (how: Load) => Promise<Loaded>,
  key: string,
  { isNeverFresh = false } = {},
) => {
  const { getState } = useAppStore()
  const isShown = useIsShown()
  const isDue = useAppSelector((state) => isBatchOutdated(state, key) && !isBatchRunning(state, key))
  const failures = useAppSelector((state) => getBatchFailures(state, key))
  const runLoad = useKeyedLoad(key, 'loading')
  const loadIf = useEffectEvent((reason: 'old' | 'outdated' | 'failed') => {
    const state = getState()
    const isOld = isNeverFresh || isBatchOutdated(state, key) || !isFreshNow(getLastFetchedAt(state, key))
    const isNeeded =
      reason === 'outdated' ? isBatchOutdated(state, key) : isOld || getBatchFailures(state, key) > 0
    if (!isNeeded || isBatchRunning(state, key)) return
    const isAwaited = getIOBatchStatus(state, key)?.isAwaited
    runLoad(() => load({ isAwaited }))
  })

  useEffect(() => {
    if (isShown) loadIf('old')
  }, [isShown, key])

  useEffect(() => {
    if (isShown && isDue) loadIf('outdated')
  }, [isShown, isDue, key])

  useEffect(() => {
    if (!isShown || failures === 0) return undefined
    const timer = setTimeout(() => loadIf('failed'), getRetryPause(failures))
    return () => clearTimeout(timer)
  }, [isShown, failures, key])
}
