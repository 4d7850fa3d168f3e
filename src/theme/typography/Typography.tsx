import type { ComponentProps, Ref } from 'react'
import { Text } from 'react-native'
import { useStyleSheet } from '../useTheme'
import type { LineHeight } from './getLineHeight'
import { getLineHeight } from './getLineHeight'
import { styleSheetCreator } from './styles'

export type TypographyProps = ComponentProps<typeof Text> & {
  ref?: Ref<Text>
  weight?: 'regular' | 'semibold'
  size?: number
  align?: 'left' | 'center' | 'right'
  lineHeight?: LineHeight
}

/** The text of every screen. */
export const Typography = ({
  weight = 'regular',
  size = 16,
  align,
  lineHeight = 'medium',
  style,
  ...rest
}: TypographyProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const own = { fontSize: size, textAlign: align, lineHeight: getLineHeight(size, lineHeight) }
  return <Text {...rest} style={[styles.basic, styles[weight], own, style]} />
}
