import type { StyleProp, ViewStyle } from 'react-native'
import { PlaceholderBlock } from './PlaceholderBlock'

/** A circle of that diameter. */
export const PlaceholderEllipse = ({ size, style }: { size: number; style?: StyleProp<ViewStyle> }) => (
  <PlaceholderBlock style={[style, { width: size, height: size, borderRadius: size }]} />
)
