import { StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'

const { margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    block: { paddingHorizontal: margin, paddingVertical: margin * 2 },
    line: { color: colors.contentOnBackgroundMinor },
  })

/** Says why a page or a list has nothing to show. */
export const EmptyText = ({ lines }: { lines: string[] }) => {
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <View style={styles.block}>
      {lines.map((line) => (
        <Typography key={line} align="center" style={styles.line}>
          {line}
        </Typography>
      ))}
    </View>
  )
}
