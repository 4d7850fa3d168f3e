import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { isBatchOutdated, isBatchRunning } from '@/store'
import { useAppSelector } from '../io/useAppSelector'
import { useAppStore } from '../io/useAppStore'
import { useFreshness } from './useFreshness'
import { useKeyedLoad } from './useKeyedLoad'

/**
 * Loads whenever the client comes to the screen, unless its data are fresh, and when they are called outdated.
 * A failed load counts as fresh too, unless the screen says that it `isEmpty`.
 */
export const useFocusFetch = (load: () => Promise<unknown>, key: string, { isEmpty = false } = {}) => {
  const { getState } = useAppStore()
  const isFocused = useIsFocused()
  const isFresh = useFreshness(key)
  const isDue = useAppSelector((state) => isBatchOutdated(state, key) && !isBatchRunning(state, key))
  const runLoad = useKeyedLoad(key, 'loading', load)
  const loadIf = useEffectEvent((reason: 'old' | 'outdated') => {
    const isNeeded = reason === 'old' ? isEmpty || !isFresh : isBatchOutdated(getState(), key)
    if (isNeeded && !isBatchRunning(getState(), key)) runLoad()
  })

  useEffect(() => {
    if (isFocused) loadIf('old')
  }, [isFocused, key])

  useEffect(() => {
    if (isFocused && isDue) loadIf('outdated')
  }, [isFocused, isDue, key])
}
