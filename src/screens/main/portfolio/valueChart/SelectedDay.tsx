/*
 * Shows the value of one day of the chart, with its date below. With a contribution there are two
 * labelled rows, each with a sample of its line's colour; without one, the value stands alone in
 * larger type.
 */
import { StyleSheet, View } from 'react-native'
import type { SeriesPoint } from '@/charts'
import { formatDate, formatMoney } from '@/services'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet, useTheme } from '@/theme'
import { PoundsWithPence } from '@/ui'

const { grid } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    day: { flex: 1, justifyContent: 'center', gap: grid },
    row: { flexDirection: 'row', alignItems: 'center', gap: grid * 2 },
    sample: { width: grid * 4, height: 2, borderRadius: 1 },
    label: { flex: 1 },
    date: { color: colors.contentOnBackgroundAdditional },
  })

/**
 * The default covers only `undefined`, so a day without a point reads as zero with its pence
 * rather than as an empty row.
 */
const Line = ({ label, color, value = 0 }: { label: string; color: string; value?: number }) => {
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <View style={styles.row}>
      <View style={[styles.sample, { backgroundColor: color }]} />
      <Typography size={14} lineHeight="small" style={styles.label}>
        {label}
      </Typography>
      <Typography size={14} lineHeight="small" align="right">
        {formatMoney(value, { isFloat: true, requiredPence: true })}
      </Typography>
    </View>
  )
}

/**
 * For `contribution`, `undefined` and `{}` differ: the first leaves only the large amount, the
 * second keeps both rows and shows zero contributions.
 */
interface SelectedDayProps {
  value?: SeriesPoint
  /** Absent while that line is hidden. */
  contribution?: { value?: number }
  /**
   * Colour of the value line. It has no effect while the amount stands alone, as there is no
   * sample to paint then.
   */
  color: string
}

/** The figures of the day under the finger. */
export const SelectedDay = ({ value, contribution, color }: SelectedDayProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const { primary } = useTheme().theme.colors
  return (
    <View style={styles.day}>
      {contribution ? (
        <>
          <Line label="Value" color={color} value={value?.value} />
          <Line label="Net contributions" color={primary} value={contribution.value} />
        </>
      ) : (
        <PoundsWithPence amount={value?.value ?? 0} size={20} weight="semibold" lineHeight="small" />
      )}
      <Typography size={14} lineHeight="small" style={styles.date}>
        {formatDate(value?.date, 'dd MMM yyyy')}
      </Typography>
    </View>
  )
}
