/*
 * Writes a figure and its label as one run of text: the label is nested inside the figure's text,
 * so the two wrap together and only the colour differs.
 */
import { StyleSheet, Text } from 'react-native'
import type { Theme } from '@/theme'
import { Typography, useStyleSheet } from '@/theme'

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({ label: { color: colors.contentOnBackgroundAdditional } })

export const FactText = ({ figure, label }: { figure: string; label: string }) => {
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <Typography size={14} lineHeight="small">
      {figure}
      <Text style={styles.label}>{` ${label}`}</Text>
    </Typography>
  )
}
