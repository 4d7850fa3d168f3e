import { useEffect } from 'react'
import { isBatchRunning, NetworkActions } from '@/store'
import { useAppSelector } from '../io/useAppSelector'
import { useAppStore } from '../io/useAppStore'
import { useFreshness } from './useFreshness'

/**
 * False while placeholders stand for the data of that key. They never wait for nothing: a chart that is opened on
 * a page whose data have grown old has the page's `useFocusFetch` load them.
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
