/*
 * Draws the charts from made-up series, from five years of daily values down to a single point and
 * no data at all. The long series are built once, when the module loads, so a render caused by the
 * tooltip reuses the same arrays. In the five-year case the chart reports an index, and that index
 * picks the day shown in the heading above it.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Share } from '@/charts'
import {
  EmptyChart,
  formatChartValue,
  getValueRange,
  LineChart,
  PercentChart,
  StackedBarChart,
} from '@/charts'
import { CompositionChart } from '@/components'
import { formatDate } from '@/services'
import { HoldingColors, Metrics, Typography, useTheme } from '@/theme'
import { getDailyValues } from './chartSeries'

const { grid, margin } = Metrics

const styles = StyleSheet.create({
  page: { gap: margin * 2 },
  header: { height: grid * 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-around', gap: margin },
  bars: { height: grid * 50 },
  pointer: { position: 'absolute', top: 0, bottom: 0, width: 1 },
})

const values = getDailyValues(1826)
/**
 * The total grows by 90 after every 30 entries: day 29 gives 7500, day 30 gives 7590 and day 1825
 * gives 7500 + 60 * 90 = 12900. Taking the dates from values keeps both series aligned by index.
 */
const contributions = values.map(({ date }, day) => ({ date, value: 7500 + Math.floor(day / 30) * 90 }))
const fiveYears = [values, contributions]
/**
 * Each number is an index into values and must stay below its length; the assertion only quiets
 * the type check, so a larger one would throw on reading date.
 */
const trades = [60, 300, 900, 1400].map((day) => ({ date: values[day]!.date, item: day }))
const week = values.slice(-7)

/**
 * These add up to 87.5 rather than 100, and 0.5 tries a very thin share.
 */
const shares: Share[] = [45, 30, 0.5, 12].map((value, index) => ({ value, color: HoldingColors[index]! }))
/**
 * One value for each month, two of them zero; the largest, 30, equals the max set in Months.
 */
const months = [4, 0, 12.5, 3, 8, 0, 2, 30, 5, 6, 7, 1].map((value) => ({ values: [value] }))

/** The heaviest case: the value and the contributions of five years, with trades. */
const FiveYears = () => {
  const { colors } = useTheme().theme
  // With -1 no day is selected: values[-1] is undefined, so the heading reads Five years and the
  // date stays empty.
  const [index, setIndex] = useState(-1)
  const selected = values[index]
  return (
    <View testID="five-years">
      <View style={styles.header}>
        <Typography size={20} weight="semibold" lineHeight="small">
          {selected ? formatChartValue(selected.value) : 'Five years'}
        </Typography>
        <Typography size={14}>{selected && formatDate(selected.date, 'dd MMM yyyy')}</Typography>
      </View>
      <LineChart
        data={fiveYears}
        {...getValueRange(fiveYears.flat())}
        events={trades}
        smoothness
        formatter={formatChartValue}
        onShowTooltip={setIndex}
        options={[
          { color: colors.secondary, eventColor: colors.contentOnBackground },
          { color: colors.contentOnBackgroundPrimary, hasGradient: true },
        ]}
      />
    </View>
  )
}

const Months = () => {
  const { colors } = useTheme().theme
  return (
    <View style={styles.bars}>
      <StackedBarChart
        data={months}
        max={30}
        options={[{ color: colors.secondarySurface45, selectedColor: colors.secondary }]}
        tooltip={(_, __, style) => (
          <View style={[styles.pointer, { backgroundColor: colors.border }, style]} />
        )}
      />
    </View>
  )
}

export const ChartStates = () => {
  const { colors } = useTheme().theme
  const line = { color: colors.secondary }
  return (
    <View style={styles.page}>
      <FiveYears />
      <LineChart data={[week]} {...getValueRange(week)} formatter={formatChartValue} options={[line]} />
      <LineChart data={[week.slice(0, 1)]} formatter={formatChartValue} options={[line]} />
      <LineChart />
      <Months />
      <PercentChart data={shares} />
      <View style={styles.row}>
        <CompositionChart items={shares} title="Regions" />
        <CompositionChart items={[{ value: 100, color: colors.stock }]} title="ETFs" />
      </View>
      <EmptyChart />
      <EmptyChart type="text" text="Nothing pays dividends here" />
    </View>
  )
}
