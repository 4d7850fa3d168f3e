import type { ViewProps } from 'react-native'
import { Animated } from 'react-native'

type ShiftedProps = Pick<ViewProps, 'children' | 'style'> & { by: Animated.Value }

/** Stands that many points below its place. */
export const Shifted = ({ by, style, children }: ShiftedProps) => (
  <Animated.View style={[style, { transform: [{ translateY: by }] }]}>{children}</Animated.View>
)
