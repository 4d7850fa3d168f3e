/*
 * Draws a pressable row with an icon, a title and, if given, a smaller second line. A screen
 * reader gets the title as the label and the subtitle as the hint, so both have to make sense
 * without the icon.
 */
import { StyleSheet, View } from 'react-native'
import type { IconName, Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet, useTheme } from '@/theme'
import { Icon, Touchable } from '@/ui'

interface AddRowProps {
  title: string
  /**
   * Left out, it leaves no second line. An empty string still takes up a line, as the check is for
   * undefined.
   */
  subtitle?: string
  icon?: IconName<24>
  onPress: () => unknown
  testID?: string
}

const { grid } = Metrics

/**
 * The texts may shrink, so a long title wraps beside the icon instead of running out of the row,
 * which grows beyond its minimum height.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: grid * 2, minHeight: grid * 11 },
    texts: { flexShrink: 1 },
    title: { color: colors.contentOnBackgroundPrimary },
    subtitle: { color: colors.contentOnBackgroundMinor },
  })

/** Opens something new: a portfolio, an account, a transfer. */
export const AddRow = ({ title, subtitle, icon = 'plus', onPress, testID }: AddRowProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const { contentOnBackgroundPrimary } = useTheme().theme.colors
  return (
    <Touchable
      accessibilityLabel={title}
      accessibilityHint={subtitle}
      onPress={onPress}
      style={styles.row}
      testID={testID}
    >
      <Icon size={24} source={icon} tintColor={contentOnBackgroundPrimary} />
      <View style={styles.texts}>
        <Typography lineHeight="small" style={styles.title}>
          {title}
        </Typography>
        {subtitle !== undefined && (
          <Typography size={14} lineHeight="small" style={styles.subtitle}>
            {subtitle}
          </Typography>
        )}
      </View>
    </Touchable>
  )
}
