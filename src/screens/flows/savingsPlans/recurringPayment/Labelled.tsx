import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({ block: { gap: Metrics.grid * 2 }, label: { color: colors.contentOnBackgroundMinor } })

export const Labelled = ({ label, children }: { label: string; children: ReactNode }) => {
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <View style={styles.block}>
      <Typography size={14} style={styles.label}>
        {label}
      </Typography>
      {children}
    </View>
  )
}
