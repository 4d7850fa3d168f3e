import { useEffect } from 'react'
import type { ViewProps } from 'react-native'
import { View } from 'react-native'

type Listener = () => void

const listeners = new Set<Listener>()
let touched = new Set<Listener>()

/** Stands around the whole app, so that its parts learn of presses beside them. */
export const OutsidePressProvider = (props: ViewProps) => {
  const handleStart = () => {
    const inside = new Set<Listener>()
    touched = inside
    // By then each `OutsidePress` between here and the finger has added its listener to `inside`.
    queueMicrotask(() => {
      for (const listener of [...listeners]) if (!inside.has(listener)) listener()
    })
    return false
  }
  return <View {...props} onStartShouldSetResponderCapture={handleStart} />
}

/** Tells of presses anywhere but on what it holds. */
export const OutsidePress = ({ onPressOutside, ...rest }: ViewProps & { onPressOutside: Listener }) => {
  useEffect(() => {
    listeners.add(onPressOutside)
    return () => void listeners.delete(onPressOutside)
  }, [onPressOutside])
  const handleStart = () => {
    touched.add(onPressOutside)
    return false
  }
  return <View {...rest} onStartShouldSetResponderCapture={handleStart} />
}
