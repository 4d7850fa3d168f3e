import type { ViewProps } from 'react-native'
import { Animated } from 'react-native'
import { useTimedValue } from './useTimedValue'

/**
 * Comes up slowly. Not by a keyframe: on Android that begins a frame late, and what should fade in would first show in
 * full and vanish.
 */
export const FadeIn = ({ style, ...rest }: ViewProps) => {
  const opacity = useTimedValue(1, { from: 0, duration: 250 })
  return <Animated.View {...rest} style={[style, { opacity }]} />
}
