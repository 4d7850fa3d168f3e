/*
 * Draws a centred title on a pressable card. It knows nothing of the list above it: the caller
 * decides when it appears, what it says and where it leads.
 */
import { StyleSheet } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Card } from '@/ui'

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({ title: { padding: Metrics.margin, color: colors.contentOnBackgroundPrimary } })

/** The last row of a block that shows only a few. */
export const ShowAllCard = ({ title, onPress }: { title: string; onPress: () => void }) => {
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <Card onPress={onPress}>
      <Typography align="center" style={styles.title}>
        {title}
      </Typography>
    </Card>
  )
}
