/*
 * Holds the look of both axes, with colours taken from the theme.
 */
import { StyleSheet } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics } from '@/theme'

/**
 * `flex-start` in `covering` keeps the background as wide as the text, so a label hides no more of
 * the chart than it must.
 */
export const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    vertical: { flexDirection: 'column-reverse', justifyContent: 'space-between' },
    horizontal: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      paddingTop: Metrics.grid,
      borderTopWidth: StyleSheet.hairlineWidth,
      borderTopColor: colors.border,
    },
    label: { color: colors.contentOnBackgroundMinor },
    /** Hides the lines of a chart that lies under the axis. */
    covering: { alignSelf: 'flex-start', backgroundColor: colors.background },
  })
