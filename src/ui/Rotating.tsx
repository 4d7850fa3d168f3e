import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import Animated from 'react-native-reanimated'

const turn = {
  animationName: { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '360deg' }] } },
  animationDuration: 2500,
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
} as const

/** Turns what it holds for as long as it is shown, off the logic thread. */
export const Rotating = ({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) => (
  <Animated.View style={[style, turn]}>{children}</Animated.View>
)
