/*
 * Shows a group of options under a small label, which screen readers announce as a header. Presses
 * aren't handled here: the rows pass the chosen button to onPress, so one handler can serve
 * several groups.
 */
import { StyleSheet, View } from 'react-native'
import type { OptionButton } from '@/hooks'
import { OptionRows } from '@/sheets'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({ label: { marginHorizontal: Metrics.margin, color: colors.contentOnBackgroundMinor } })

interface OptionListProps {
  label: string
  buttons: OptionButton[]
  onPress: (button: OptionButton) => void
}

export const OptionList = ({ label, buttons, onPress }: OptionListProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <View>
      <Typography accessibilityRole="header" size={14} lineHeight="small" style={styles.label}>
        {label}
      </Typography>
      <OptionRows buttons={buttons} onPress={onPress} />
    </View>
  )
}
