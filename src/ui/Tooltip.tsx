/*
 * Draws a bordered box that lies over its surroundings and takes no room in the layout. It has no
 * open or closed state: the owner shows it by rendering it.
 */
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, useStyleSheet } from '@/theme'

/**
 * Only the left edge is fixed here, so the caller sets the height at which it stands through
 * `style`.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    box: {
      position: 'absolute',
      left: 0,
      zIndex: 1,
      paddingVertical: Metrics.grid * 3,
      paddingHorizontal: Metrics.margin,
      borderWidth: 1,
      borderColor: colors.border,
      backgroundColor: colors.background,
    },
  })

export const Tooltip = ({ children, style }: { children?: ReactNode; style?: StyleProp<ViewStyle> }) => {
  const styles = useStyleSheet(styleSheetCreator)
  return <View style={[styles.box, style]}>{children}</View>
}
