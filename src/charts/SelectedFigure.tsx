/*
 * Shows an amount in pounds with its date beneath, both centred. It keeps no selection itself: the
 * caller passes the point, and a new one simply redraws the texts.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import type { Decimal } from '@/api'
import { formatDate } from '@/services'
import type { Theme } from '@/theme'
import { Typography, useStyleSheet } from '@/theme'
import { PoundsWithPence } from '../ui/PoundsWithPence'

interface SelectedFigureProps {
  /**
   * A missing amount is shown as zero, not left blank.
   */
  amount?: Decimal | number
  date?: string
  /** How the date is written. */
  pattern: string
  /**
   * Applied after the box's own style, so a caller can fix the height, as `ChartFigures` does with
   * 64.
   */
  style?: StyleProp<ViewStyle>
}

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    box: { justifyContent: 'center' },
    date: { color: colors.contentOnBackgroundAdditional },
  })

/** The figure of what is under the finger, over its date. */
export const SelectedFigure = ({ amount = 0, date, pattern, style }: SelectedFigureProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <View style={[styles.box, style]}>
      <PoundsWithPence amount={amount} size={20} weight="semibold" align="center" />
      <Typography size={14} lineHeight="small" align="center" style={styles.date}>
        {formatDate(date, pattern)}
      </Typography>
    </View>
  )
}
