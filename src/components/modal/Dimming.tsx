/*
 * Fills its parent with the overlay colour, more strongly in a dark theme.
 */
import { StyleSheet, View } from 'react-native'
import { useTheme } from '@/theme'

/** Darkens what a modal covers. */
export const Dimming = ({ opacity }: { opacity?: number }) => {
  const { colors, isDark } = useTheme().theme
  // Used when no opacity is given; an explicit 0 is kept.
  const usual = isDark ? 0.8 : 0.5
  return (
    <View
      style={[
        StyleSheet.absoluteFill,
        { backgroundColor: colors.bottomSheetOverlay, opacity: opacity ?? usual },
      ]}
    />
  )
}
