/*
 * Stands in for one line of text, with the height that `getLineHeight` finds for its font size.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import type { LineHeight } from '@/theme'
import { getLineHeight } from '@/theme'
import { PlaceholderBlock } from './PlaceholderBlock'

/**
 * `style` is applied after that height, so a height in it wins.
 */
type PlaceholderTextProps = { size: number; lineHeight?: LineHeight; style?: StyleProp<ViewStyle> }

/** As high as a line of that text. */
export const PlaceholderText = ({ size, lineHeight, style }: PlaceholderTextProps) => (
  <PlaceholderBlock style={[{ height: getLineHeight(size, lineHeight) }, style]} />
)
