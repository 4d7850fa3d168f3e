/*
 * Puts the period switch above the value chart and keeps no state of its own: the period comes in
 * as a prop and a tap goes out through `onChangePeriod`.
 */
import { StyleSheet, View } from 'react-native'
import type { Portfolio } from '@/api'
import type { PeriodType } from '@/store'
import { periodLabels } from '@/store'
import { Metrics } from '@/theme'
import { SegmentedControl } from '@/ui'
import { PortfolioValueChart } from './PortfolioValueChart'

interface PeriodChartProps {
  portfolio: Portfolio
  /**
   * Doubles as the index of the selected tab, so the values of `PeriodType` must follow the order
   * of `periodLabels`.
   */
  period: PeriodType
  onChangePeriod: (period: PeriodType) => void
}

const styles = StyleSheet.create({ block: { gap: Metrics.grid * 4 } })

/** The value chart under its periods; nothing before the first money has come in. */
export const PeriodChart = ({ portfolio, period, onChangePeriod }: PeriodChartProps) =>
  portfolio.first_topup ? (
    <View style={styles.block}>
      <SegmentedControl tabs={periodLabels} selectedTabIndex={period} selectTab={onChangePeriod} />
      <PortfolioValueChart portfolioId={portfolio.id} period={period} />
    </View>
  ) : null
