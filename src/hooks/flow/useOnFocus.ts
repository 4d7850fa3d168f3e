import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef } from 'react'

/** Acts once each time the screen comes to the front, also when React runs effects twice. */
export const useOnFocus = (act: () => unknown) => {
  const isFocused = useIsFocused()
  const wasFocused = useRef(false)
  const handleFocus = useEffectEvent(act)
  useEffect(() => {
    if (isFocused && !wasFocused.current) handleFocus()
    wasFocused.current = isFocused
  }, [isFocused])
}
