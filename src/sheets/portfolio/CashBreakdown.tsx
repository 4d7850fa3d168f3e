/*
 * Lays out cash figures in a bordered card, one CashRow for each, in the order given. The labels
 * serve as React keys, so two figures in the same list must not share one.
 */
import { StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, useStyleSheet } from '@/theme'
import { CashRow } from './CashRow'
import type { CashFigure } from './cashFigures'

const { grid, margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    card: {
      paddingHorizontal: margin,
      paddingVertical: grid * 2,
      borderWidth: 1,
      borderColor: colors.border,
      borderRadius: grid * 2.5,
    },
  })

export const CashBreakdown = ({ figures }: { figures: CashFigure[] }) => {
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <View style={styles.card}>
      {figures.map((figure) => (
        <CashRow key={figure.label} {...figure} />
      ))}
    </View>
  )
}
