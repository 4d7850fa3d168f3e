import { StyleSheet } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet, useTheme } from '@/theme'
import { Icon, Touchable, useSinglePress } from '@/ui'

interface AddRowProps {
  title: string
  onPress: () => unknown
  testID?: string
}

const { grid } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: grid * 2, minHeight: grid * 11 },
    title: { flexShrink: 1, color: colors.contentOnBackgroundPrimary },
  })

/** Opens something new: a portfolio, an account. */
export const AddRow = ({ title, onPress, testID }: AddRowProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const { contentOnBackgroundPrimary } = useTheme().theme.colors
  const press = useSinglePress(onPress)
  return (
    <Touchable accessibilityLabel={title} onPress={press} style={styles.row} testID={testID}>
      <Icon size={24} source="plus" tintColor={contentOnBackgroundPrimary} />
      <Typography lineHeight="small" style={styles.title}>
        {title}
      </Typography>
    </Touchable>
  )
}
