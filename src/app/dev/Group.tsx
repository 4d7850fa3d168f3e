/*
 * Stacks its children under a small title in a minor colour; the gap spaces title and children
 * alike, and the bottom margin keeps one group apart from the next.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Metrics, Typography, useTheme } from '@/theme'

const { grid, margin } = Metrics

const styles = StyleSheet.create({ group: { gap: grid * 2, marginBottom: margin } })

/** Some states of a component, under its name. */
export const Group = ({ title, children }: { title: string; children: ReactNode }) => {
  const { contentOnBackgroundMinor } = useTheme().theme.colors
  return (
    <View style={styles.group}>
      <Typography size={12} lineHeight="small" style={{ color: contentOnBackgroundMinor }}>
        {title}
      </Typography>
      {children}
    </View>
  )
}
