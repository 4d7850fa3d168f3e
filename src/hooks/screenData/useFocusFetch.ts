import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { getRetryPause } from '@/services'
import { getBatchFailures, isBatchOutdated, isBatchRunning } from '@/store'
import { useAppSelector } from '../io/useAppSelector'
import { useAppStore } from '../io/useAppStore'
import type { Load } from '../io/useIO'
import { useFreshness } from './useFreshness'
import type { Loaded } from './useKeyedLoad'
import { useKeyedLoad } from './useKeyedLoad'

/**
 * Loads whenever the client comes to the screen, unless its data are fresh, and whenever they are marked as outdated.
 * A failed load is repeated, with growing pauses, while the client stays, and when they come back. They have been told
 * of the first failure, so `load` hands on to each of its calls that the repeated ones are to be silent.
 */
export const useFocusFetch = (
  load: (how: Load) => Promise<Loaded>,
  key: string,
  { isNeverFresh = false } = {},
) => {
  const { getState } = useAppStore()
  const isFocused = useIsFocused()
  const isRecent = useFreshness(key)
  const isFresh = isRecent && !isNeverFresh
  const isDue = useAppSelector((state) => isBatchOutdated(state, key) && !isBatchRunning(state, key))
  const failures = useAppSelector((state) => getBatchFailures(state, key))
  const runLoad = useKeyedLoad(key, 'loading')
  const loadIf = useEffectEvent((reason: 'old' | 'outdated' | 'failed') => {
    const isNeeded =
      reason === 'outdated'
        ? isBatchOutdated(getState(), key)
        : !isFresh || getBatchFailures(getState(), key) > 0
    if (!isNeeded || isBatchRunning(getState(), key)) return
    const isTold = reason === 'failed' || (isRecent && getBatchFailures(getState(), key) > 0)
    runLoad(() => load({ showError: !isTold }))
  })

  useEffect(() => {
    if (isFocused) loadIf('old')
  }, [isFocused, key])

  useEffect(() => {
    if (isFocused && isDue) loadIf('outdated')
  }, [isFocused, isDue, key])

  useEffect(() => {
    if (!isFocused || failures === 0) return undefined
    const timer = setTimeout(() => loadIf('failed'), getRetryPause(failures))
    return () => clearTimeout(timer)
  }, [isFocused, failures, key])
}
