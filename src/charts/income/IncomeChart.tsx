/*
 * Shows monthly income as bars under a header with the sum of the period. The bar chart reports
 * the index of the selected bar, which is kept here and handed to the header as a bar, so that it
 * can show that month instead. The bars, the top of their axis and the sum arrive ready-made in
 * `income`. A bar with more to say also gets a card that opens the matching transactions.
 */
import type { ReactNode } from 'react'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { formatDate, getIncomeFilters, openTransactions } from '@/services'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet, useTheme } from '@/theme'
import { Placeholder } from '../../ui/placeholder/Placeholder'
import { PlaceholderBlock } from '../../ui/placeholder/PlaceholderBlock'
import { ChartCard } from '../ChartCard'
import { LineChartMetrics } from '../line/LineChartMetrics'
import { StackedBarChart } from '../stackedBar/StackedBarChart'
import type { Income, IncomeBar } from './getIncomeBars'
import { IncomeHeader } from './IncomeHeader'

interface IncomeChartProps {
  income: Income
  /** Whose income it is. The card of a bar leads to the transactions of this portfolio, and ETF, in that month. */
  portfolioId: number
  securityId?: number
  /** Under the sum of the period. */
  label: string
  /**
   * Puts placeholders in the header and in place of the bars; the legend stays.
   */
  fetching: boolean
  /** What a bar's card says under the month. */
  details: (bar: IncomeBar) => ReactNode
  /** Stands in place of the bars where no income can be expected. */
  emptyContent?: ReactNode
}

const { grid } = Metrics
const { eventInfoPadding } = LineChartMetrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    block: { gap: grid * 4 },
    chart: { height: 204 },
    chartOfNone: { height: 242 },
    legend: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', gap: grid },
    swatch: { width: 24, height: grid, borderRadius: 2, backgroundColor: colors.primarySurface25 },
    paid: { color: colors.contentOnBackgroundMinor },
    pointer: {
      position: 'absolute',
      top: 0,
      bottom: 0,
      width: 1,
      backgroundColor: colors.contentOnBackgroundAdditional,
    },
  })

/** What ETFs have paid, month by month. */
export const IncomeChart = ({
  income,
  label,
  fetching,
  details,
  emptyContent,
  ...owner
}: IncomeChartProps) => {
  // `owner` is what the destructuring leaves: `portfolioId` and `securityId`. A new prop that is
  // not taken out by name would end up among the filters given to `openTransactions`.
  const styles = useStyleSheet(styleSheetCreator)
  const { primarySurface25, primarySurface45 } = useTheme().theme.colors
  // -1 stands for no selection: `data[-1]` is undefined, and the header then falls back to the
  // sum.
  const [selectedIndex, setSelectedIndex] = useState(-1)
  const { data, max, paidValue } = income
  // The placeholder and the chart share this height, so the content below does not jump when the
  // bars arrive.
  const size = emptyContent ? styles.chartOfNone : styles.chart
  return (
    <View style={styles.block}>
      <IncomeHeader {...{ paidValue, label, fetching }} selected={data[selectedIndex]} />
      {!emptyContent && (
        <View style={styles.legend}>
          <View style={styles.swatch} />
          <Typography size={12} lineHeight="small" style={styles.paid}>
            Paid
          </Typography>
        </View>
      )}
      <Placeholder fetching={fetching} fetchingContent={() => <PlaceholderBlock style={size} />}>
        <View style={size}>
          <StackedBarChart
            data={data}
            max={max}
            options={[{ color: primarySurface25, selectedColor: primarySurface45 }]}
            hideTooltip={false}
            tooltip={(index, side, { left }) => {
              // The index may have no bar, hence the optional access below. The pointer is drawn
              // even then, while the card needs a bar with `showTooltip`.
              const bar = data[index]
              // Keeps the card off the pointer, on the side that the bar chart has chosen: a
              // negative gap moves it left of the line, a positive one right.
              const gap = side === 'left' ? -eventInfoPadding : eventInfoPadding
              return (
                <>
                  <View style={[styles.pointer, { left }]} />
                  {bar?.showTooltip && (
                    <ChartCard
                      side={side}
                      style={{ left: left + gap }}
                      onPress={() => openTransactions({ ...owner, ...getIncomeFilters(bar.date) })}
                    >
                      <Typography size={14} weight="semibold" lineHeight="small" align="right">
                        {formatDate(bar.date, 'MMM yyyy')}
                      </Typography>
                      {details(bar)}
                    </ChartCard>
                  )}
                </>
              )
            }}
            onShowTooltip={setSelectedIndex}
            emptyContent={emptyContent}
          />
        </View>
      </Placeholder>
    </View>
  )
}
