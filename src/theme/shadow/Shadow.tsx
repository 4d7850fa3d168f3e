import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { View } from 'react-native'
import { useStyleSheet } from '../useTheme'
import { styleSheetCreator } from './styles'

type ShadowProps = { children?: ReactNode; hidden?: boolean; style?: StyleProp<ViewStyle> }

/** Raises what it holds above the screen. */
export const Shadow = ({ children, hidden = false, style }: ShadowProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  return <View style={[styles.container, hidden && styles.hidden, style]}>{children}</View>
}
