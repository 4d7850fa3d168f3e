import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { useIsDataFetched } from './useIsDataFetched'
import { useKeyedLoad } from './useKeyedLoad'

/** Loads whenever the client comes to the screen, unless its data are fresh. */
export const useFocusFetch = (load: () => Promise<unknown>, key: string) => {
  const isFocused = useIsFocused()
  const { isDataFetched } = useIsDataFetched(key)
  const runLoad = useKeyedLoad(key, 'loading', load)
  const handleFocus = useEffectEvent(() => {
    if (!isDataFetched) runLoad()
  })

  useEffect(() => {
    if (isFocused) handleFocus()
  }, [isFocused, key])
}
