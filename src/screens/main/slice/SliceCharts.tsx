import { StyleSheet, View } from 'react-native'
import type { Security } from '@/api'
import { SecurityInvestmentChart, TabRow } from '@/components'
import type { EntitiesRoutes } from '@/services'
import type { PeriodType } from '@/store'
import { periodLabels } from '@/store'
import { Metrics } from '@/theme'
import { SegmentedControl } from '@/ui'
import { DividendsChart } from './dividends/DividendsChart'
import { ChartType } from './useSecuritySliceScreen'

type SliceChartsProps = EntitiesRoutes['SecuritySliceScreen'] & {
  security?: Security
  fetching: boolean
  period: PeriodType
  setPeriod: (period: PeriodType) => void
  activeTabIndex: ChartType
  setActiveTab: (index: ChartType) => void
}

const tabs = ['Investment return', 'Dividends']

const styles = StyleSheet.create({ charts: { gap: Metrics.grid * 4 } })

/** What the ETF has gained and, if it pays income, what it has paid into the portfolio. */
export const SliceCharts = ({
  security,
  period,
  setPeriod,
  activeTabIndex,
  setActiveTab,
  ...slice
}: SliceChartsProps) => {
  const hasYield = security?.estimated_yield != null
  return (
    <View style={styles.charts}>
      <SegmentedControl tabs={periodLabels} selectedTabIndex={period} selectTab={setPeriod} />
      {hasYield && <TabRow tabs={tabs} selectedTabIndex={activeTabIndex} selectTab={setActiveTab} />}
      {hasYield && activeTabIndex === ChartType.Dividends ? (
        <DividendsChart {...slice} period={period} />
      ) : (
        <SecurityInvestmentChart {...slice} period={period} />
      )}
    </View>
  )
}
