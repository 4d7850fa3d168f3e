import { useEffect } from 'react'
import { isBatchRunning, NetworkActions } from '@/store'
import { useAppSelector } from '../io/useAppSelector'
import { useAppStore } from '../io/useAppStore'
import { useFreshness } from './useFreshness'

/**
 * False while placeholders stand for the data of that key. If the data are too old and nothing loads them, this marks
 * them as outdated, so that the page's `useFocusFetch` loads them: the placeholders would otherwise stay.
 */
export const useIsDataFetched = (key: string) => {
  const { dispatch, getState } = useAppStore()
  const isDataFetched = useFreshness(key)
  const isLoadNeeded = useAppSelector((state) => !isDataFetched && !isBatchRunning(state, key))

  useEffect(() => {
    // Asked again: a page that has just opened has begun its load by now.
    if (isLoadNeeded && !isBatchRunning(getState(), key)) dispatch(NetworkActions.setIOBatchOutdated({ key }))
  }, [isLoadNeeded, key])

  return { isDataFetched }
}
