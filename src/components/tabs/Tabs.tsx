/*
 * Wraps its children in a centred row with the role of a tab list.
 */
import type { ViewProps } from 'react-native'
import { StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme'
import { useStyleSheet } from '@/theme'

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    strip: {
      flexDirection: 'row',
      justifyContent: 'center',
      flexGrow: 1,
      backgroundColor: colors.background,
    },
  })

/** The strip that holds the `Tab` buttons of a screen. */
export const Tabs = ({ style, ...rest }: ViewProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  // Passed props can replace the role, while `style` is merged last and overrides only what it
  // names.
  return <View accessibilityRole="tablist" {...rest} style={[styles.strip, style]} />
}
