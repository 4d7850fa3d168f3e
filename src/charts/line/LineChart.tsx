/*
 * Shows a line chart with its dates underneath, or a placeholder when there is nothing to draw.
 * The data alone decides: without a point in it, the early return leaves ChartContent unmounted;
 * otherwise ChartContent gets the props as they came, and the first series supplies both ends of
 * the date axis. Either branch sets aside the same strip for the dates, from the same metrics.
 */
import { StyleSheet, View } from 'react-native'
import { formatDate } from '@/services'
import type { Theme } from '@/theme'
import { Typography, useStyleSheet } from '@/theme'
import { HorizontalAxis } from '../axes/HorizontalAxis'
import { nothingToShow } from '../nothingToShow'
import { ChartContent } from './ChartContent'
import { LineChartMetrics } from './LineChartMetrics'
import type { LineChartProps } from './types'

const { chartHeight, horizontalAxisHeight, horizontalAxisPadding, vertexAxisHeight } = LineChartMetrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    chart: { flex: 1 },
    // Larger letters reach into the space above them, so that the chart is as high as what stands there while it loads.
    dates: { height: horizontalAxisPadding + horizontalAxisHeight, justifyContent: 'flex-end' },
    empty: {
      height: chartHeight,
      marginBottom: horizontalAxisPadding + horizontalAxisHeight,
      justifyContent: 'center',
    },
    emptyWithAxis: {
      marginTop: vertexAxisHeight,
      marginBottom: vertexAxisHeight + horizontalAxisPadding + horizontalAxisHeight,
    },
    emptyText: { color: colors.contentOnBackgroundMinor },
  })

export const LineChart = <Item,>(props: LineChartProps<Item>) => {
  const { data = [], showAxis = false, emptyContent, style } = props
  const styles = useStyleSheet(styleSheetCreator)
  // `every` is true for an empty list, so missing data, `[]` and `[[], []]` all end here. `[[],
  // [point]]` goes on to the chart.
  if (data.every((series) => !series.length)) {
    return (
      <View style={[styles.chart, style]}>
        {emptyContent ?? (
          <View style={[styles.empty, showAxis && styles.emptyWithAxis]}>
            <Typography size={14} lineHeight="small" align="center" style={styles.emptyText}>
              {nothingToShow}
            </Typography>
          </View>
        )}
      </View>
    )
  }
  // There is at least one series by now, but the first may still be empty, and then both ends of
  // the axis are undefined. The axis takes the first and last entries without comparing them, so
  // the series must be in order of date.
  const [first = []] = data
  return (
    <View style={[styles.chart, style]}>
      <ChartContent {...props} />
      <View style={styles.dates}>
        <HorizontalAxis
          min={first[0]?.date}
          max={first.at(-1)?.date}
          format={(date) => formatDate(date, 'd MMM yy')}
        />
      </View>
    </View>
  )
}
