import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef } from 'react'

/**
 * Acts once each time the screen comes to the front, also when React runs effects twice, and
 * again when its subject changes there.
 */
export const useOnFocus = (act: () => unknown, subject: string | number = '') => {
  const isFocused = useIsFocused()
  const actedOn = useRef<string | number>(undefined)
  const handleFocus = useEffectEvent(act)
  useEffect(() => {
    if (isFocused && actedOn.current !== subject) handleFocus()
    actedOn.current = isFocused ? subject : undefined
  }, [isFocused, subject])
}
