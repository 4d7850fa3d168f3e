/*
 * Draws a portfolio's value over one period, with a header above and switches below. The figures,
 * series and visibility flags come from `usePortfolioValueChart`; the only state held here is the
 * index of the selected day. `LineChart` reports that index, and the header then swaps the
 * period's return for the figures of that day. Until the data has been fetched, placeholders stand
 * in for both the return and the chart.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import {
  ChartSwitch,
  EmptyChart,
  formatChartValue,
  getProfitColors,
  LineChart,
  LineChartMetrics,
} from '@/charts'
import { MissingData } from '@/components'
import { useIsDataFetched, usePortfolioMoney } from '@/hooks'
import type { PeriodType } from '@/store'
import { getPortfolioKey } from '@/store'
import { Metrics, useTheme } from '@/theme'
import { Placeholder, PlaceholderBlock, TextButton } from '@/ui'
import { InvestmentReturn } from './InvestmentReturn'
import { PortfolioEventCard } from './PortfolioEventCard'
import { SelectedDay } from './SelectedDay'
import { usePortfolioValueChart } from './usePortfolioValueChart'

const { grid } = Metrics

// The header keeps its height, so that the chart stays where the finger is.
const headerHeight = 80

const styles = StyleSheet.create({
  block: { gap: grid * 4 },
  header: { height: headerHeight },
  loadingHeader: { height: headerHeight },
  loadingChart: { height: 250 },
  empty: { minHeight: LineChartMetrics.chartHeight, alignItems: 'center' },
})

interface PortfolioValueChartProps {
  /**
   * Picks the portfolio in the store and also forms the key by which loading and missing data are
   * tracked.
   */
  portfolioId: number
  period: PeriodType
}

/** How the portfolio's value has changed, beside what was paid in. */
export const PortfolioValueChart = ({ portfolioId, period }: PortfolioValueChartProps) => {
  const { theme } = useTheme()
  const key = getPortfolioKey(portfolioId)
  // One flag governs the header and the chart, so both leave their placeholders together. The
  // switches below don't wait for it.
  const { isDataFetched } = useIsDataFetched(key)
  // Needed only when the chart is empty and nothing is missing: the client is then offered to add
  // funds instead of seeing the missing data notice.
  const { openAddFunds } = usePortfolioMoney()
  // -1 means that no day is selected. Any other number is a position in the series now shown, not
  // a date.
  const [selectedIndex, setSelectedIndex] = useState(-1)
  const chart = usePortfolioValueChart({ portfolioId, period })
  // The header reads both series at the same index, so they must cover the same days in the same
  // order. If the contributions have no point there, `{}` keeps their row in place with a zero.
  const { investmentReturnValues, contributionsValues, isContributionsVisible, isEventsVisible } = chart
  const { profit, twr, contributions } = chart.statistic
  // The colours depend on the profit of the whole period, not on the selected day. The header's
  // sample of the value line uses the same `line` colour as the chart.
  const colors = getProfitColors(profit, theme)
  // The entries of `data` and `options` go together by position: the value first, the
  // contributions second. Hiding the contributions drops the last series, so the value keeps its
  // colour.
  return (
    <View style={styles.block}>
      <View style={styles.header}>
        {selectedIndex === -1 ? (
          <Placeholder
            fetching={!isDataFetched}
            fetchingContent={() => <PlaceholderBlock style={styles.loadingHeader} />}
          >
            <InvestmentReturn profit={profit} twr={twr} />
          </Placeholder>
        ) : (
          <SelectedDay
            value={investmentReturnValues[selectedIndex]}
            contribution={isContributionsVisible ? (contributionsValues[selectedIndex] ?? {}) : undefined}
            color={colors.line}
          />
        )}
      </View>
      <Placeholder
        fetching={!isDataFetched}
        fetchingContent={() => <PlaceholderBlock style={styles.loadingChart} />}
      >
        <LineChart
          data={
            isContributionsVisible ? [investmentReturnValues, contributionsValues] : [investmentReturnValues]
          }
          min={chart.min}
          max={chart.max}
          smoothness
          formatter={formatChartValue}
          options={[
            { color: colors.line, eventColor: colors.events },
            { color: theme.colors.contentOnBackgroundPrimary, hasGradient: true },
          ]}
          events={isEventsVisible ? chart.events : undefined}
          eventInfo={(info) => <PortfolioEventCard {...info} portfolioId={portfolioId} />}
          onShowTooltip={setSelectedIndex}
          emptyContent={
            chart.isMissing ? (
              <MissingData dataKey={key} style={styles.empty} />
            ) : (
              <EmptyChart style={styles.empty}>
                <TextButton title="Add funds" onPress={() => openAddFunds(portfolioId)} />
              </EmptyChart>
            )
          }
        />
      </Placeholder>
      <View>
        <ChartSwitch
          label="Net contributions"
          figure={formatChartValue(Number(contributions))}
          toggled={isContributionsVisible}
          onToggle={chart.setContributionsVisible}
        />
        {chart.hasEventSwitch && (
          <ChartSwitch
            label="Buy and Sell events"
            toggled={isEventsVisible}
            disabled={chart.events.length === 0}
            onToggle={chart.setEventsVisible}
          />
        )}
      </View>
    </View>
  )
}
