import { StyleSheet } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Touchable } from './Touchable'

const { grid } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    button: { minHeight: grid * 11, justifyContent: 'center', paddingHorizontal: grid * 2 },
    title: { color: colors.contentOnBackgroundPrimary },
  })

/** A button that is drawn as text only. */
export const TextButton = ({ title, onPress }: { title: string; onPress: () => void }) => {
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <Touchable accessibilityLabel={title} onPress={onPress} style={styles.button}>
      <Typography size={14} lineHeight="small" align="center" style={styles.title}>
        {title}
      </Typography>
    </Touchable>
  )
}
