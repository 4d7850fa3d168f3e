import { StyleSheet, View } from 'react-native'
import type { Security } from '@/api'
import { SecurityInvestmentChart, Tabs } from '@/components'
import type { EntitiesRoutes } from '@/services'
import type { PeriodType } from '@/store'
import { periodLabels } from '@/store'
import { Metrics } from '@/theme'
import { SegmentedControl, Tab } from '@/ui'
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

const styles = StyleSheet.create({ charts: { gap: Metrics.grid * 4 }, tabs: { flexGrow: 0 } })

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
      {hasYield && (
        <Tabs style={styles.tabs}>
          {['Investment return', 'Dividends'].map((title, index) => (
            <Tab
              key={title}
              title={title}
              active={index === activeTabIndex}
              onPress={() => setActiveTab(index)}
            />
          ))}
        </Tabs>
      )}
      {hasYield && activeTabIndex === ChartType.Dividends ? (
        <DividendsChart {...slice} period={period} />
      ) : (
        <SecurityInvestmentChart {...slice} period={period} />
      )}
    </View>
  )
}
