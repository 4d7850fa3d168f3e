/*
 * Switches between the chart of the investment return and that of the dividends, both for one
 * period. The period belongs to the parent and changes through onChangePeriod, while the active
 * tab is held here by useTabs. Only the dividends wait for holdings and securities, as they also
 * look at the yield of the ETFs held.
 */
import { StyleSheet, View } from 'react-native'
import type { Portfolio } from '@/api'
import { Known, TabRow, useTabs } from '@/components'
import type { PeriodType } from '@/store'
import { periodLabels } from '@/store'
import { Metrics } from '@/theme'
import { SegmentedControl } from '@/ui'
import { DividendsChart } from '../dividends/DividendsChart'
import { PortfolioValueChart } from '../valueChart/PortfolioValueChart'

/**
 * The members count from 0 and serve as indexes into `tabs`, so both must keep the same order.
 */
enum DIYChartTab {
  InvestmentReturn,
  Dividends,
}

interface ChartsProps {
  portfolio: Portfolio
  period: PeriodType
  onChangePeriod: (period: PeriodType) => void
  /** "dividends" opens the chart of dividends first. */
  defaultDIYChart?: string
}

const tabs = ['Investment return', 'Dividends']

const styles = StyleSheet.create({ charts: { gap: Metrics.grid * 4 } })

/** What the portfolio has gained and paid; nothing before the first money has come in. */
export const Charts = ({ portfolio, period, onChangePeriod, defaultDIYChart }: ChartsProps) => {
  const { activeTabIndex, setActiveTab } = useTabs(
    defaultDIYChart === 'dividends' ? DIYChartTab.Dividends : DIYChartTab.InvestmentReturn,
  )
  // Must stay below useTabs, since a hook may not be skipped on some renders.
  if (!portfolio.first_topup) return null
  const chart = { portfolioId: portfolio.id, period }
  return (
    <View style={styles.charts}>
      <SegmentedControl tabs={periodLabels} selectedTabIndex={period} selectTab={onChangePeriod} />
      <TabRow tabs={tabs} selectedTabIndex={activeTabIndex} selectTab={setActiveTab} />
      {activeTabIndex === DIYChartTab.Dividends ? (
        <Known needs={['holdings', 'securities']} of={chart}>
          <DividendsChart {...chart} />
        </Known>
      ) : (
        <PortfolioValueChart {...chart} />
      )}
    </View>
  )
}
