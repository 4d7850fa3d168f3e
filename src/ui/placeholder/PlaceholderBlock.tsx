/*
 * Draws the plain block from which the other placeholders are made.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { View } from 'react-native'
import { useTheme } from '@/theme'

/** The caller's style gives its size. */
export const PlaceholderBlock = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { skeletonBackground } = useTheme().theme.colors
  // The caller's style comes last, so its `borderRadius` replaces the 6.
  return <View style={[{ borderRadius: 6, backgroundColor: skeletonBackground }, style]} />
}
