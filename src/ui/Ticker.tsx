/*
 * Frames a short title in a rounded border, or draws nothing when there is no title.
 */
import type { StyleProp, TextStyle } from 'react-native'
import { StyleSheet } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'

const { grid } = Metrics

/**
 * `alignSelf` keeps the frame as wide as its text instead of stretching it across a column, and
 * `overflow` clips a background to the rounded corners.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    label: {
      alignSelf: 'flex-start',
      paddingHorizontal: 4,
      borderWidth: 1,
      borderColor: colors.border,
      borderRadius: grid,
      overflow: 'hidden',
      textAlignVertical: 'center',
    },
  })

/** The short name of an ETF or of a document's format, in a frame. */
export const Ticker = ({ title, style }: { title?: string | null; style?: StyleProp<TextStyle> }) => {
  const styles = useStyleSheet(styleSheetCreator)
  // An empty string counts as no title too. The hook stands above this return because hooks must
  // run in the same order on every render.
  if (!title) return null
  return (
    <Typography size={14} lineHeight="small" align="center" style={[styles.label, style]}>
      {title}
    </Typography>
  )
}
