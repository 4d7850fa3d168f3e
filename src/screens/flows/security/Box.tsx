import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, useStyleSheet } from '@/theme'

const { grid, margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    box: { gap: grid, padding: margin, borderWidth: 1, borderColor: colors.border, borderRadius: grid * 2.5 },
  })

/** Looks like a card that can't be pressed: it has a border instead of a shadow. */
export const Box = ({ children }: { children: ReactNode }) => {
  const styles = useStyleSheet(styleSheetCreator)
  return <View style={styles.box}>{children}</View>
}
