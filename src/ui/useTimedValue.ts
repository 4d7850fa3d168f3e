import { useEffect, useRef, useState } from 'react'
import type { EasingFunction } from 'react-native'
import { Animated, Easing, Platform } from 'react-native'

type Timing = {
  duration: number
  /** Where the value starts when first drawn; by default at its target. */
  from?: number
  easing?: EasingFunction
  /** For lengths and colours, which only the logic thread can move. */
  isLayout?: boolean
}

/** An animated number that runs to its target whenever that changes. */
export const useTimedValue = (
  target: number,
  { duration, from = target, easing = Easing.inOut(Easing.ease), isLayout = false }: Timing,
) => {
  const [value] = useState(() => new Animated.Value(from))
  /** Where it rests; nothing while it moves. */
  const rest = useRef<number | undefined>(from)
  useEffect(() => {
    if (rest.current === target) return
    rest.current = undefined
    const useNativeDriver = !isLayout && Platform.OS !== 'web'
    const run = Animated.timing(value, { toValue: target, duration, easing, useNativeDriver })
    run.start(({ finished }) => {
      if (finished) rest.current = target
    })
    return () => run.stop()
  }, [target])
  return value
}
