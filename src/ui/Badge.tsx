import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'

const { grid } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    container: {
      alignSelf: 'flex-start',
      paddingHorizontal: grid * 2,
      paddingVertical: grid,
      borderWidth: 1,
      borderColor: colors.border,
      borderRadius: grid,
    },
    text: { color: colors.contentOnBackgroundAdditional },
  })

export const Badge = ({ text, style }: { text: string; style?: StyleProp<ViewStyle> }) => {
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <View style={[styles.container, style]}>
      <Typography size={14} lineHeight="small" style={styles.text}>
        {text}
      </Typography>
    </View>
  )
}
