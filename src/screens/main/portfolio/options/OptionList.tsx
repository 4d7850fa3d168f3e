import { StyleSheet, View } from 'react-native'
import { ListItem } from '@/components'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import type { OptionButton } from './usePortfolioOptionsSheet'

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({ label: { marginHorizontal: Metrics.margin, color: colors.contentOnBackgroundMinor } })

interface OptionListProps {
  label: string
  buttons: OptionButton[]
  onPress: (button: OptionButton) => void
}

export const OptionList = ({ label, buttons, onPress }: OptionListProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const shown = buttons.filter(({ visible }) => visible)
  return (
    <View>
      <Typography accessibilityRole="header" size={14} lineHeight="small" style={styles.label}>
        {label}
      </Typography>
      {shown.map((button, index) => (
        <ListItem
          key={button.title}
          title={button.title}
          disabled={button.disabled}
          onPress={() => onPress(button)}
          isLast={index === shown.length - 1}
        />
      ))}
    </View>
  )
}
