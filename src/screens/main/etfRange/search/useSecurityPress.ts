import { useLayoutEffect, useRef } from 'react'
import { Keyboard } from 'react-native'

/** One handler for all cards that stays the same while the client types: else each key would draw them anew. */
export const useSecurityPress = (onPress: (securityId: number) => void) => {
  const latest = useRef(onPress)
  useLayoutEffect(() => {
    latest.current = onPress
  })
  return (securityId: number) => {
    Keyboard.dismiss()
    latest.current(securityId)
  }
}
