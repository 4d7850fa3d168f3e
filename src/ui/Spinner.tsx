/*
 * Puts the `spinner` icon in a `Rotating` box of the same 64 points; the caller's `style` comes
 * last and wins.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { iconStyles } from '@/theme'
import { Icon } from './Icon'
import { Rotating } from './Rotating'

export const Spinner = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <Rotating style={[iconStyles.size64, style]}>
    <Icon size={64} source="spinner" />
  </Rotating>
)
