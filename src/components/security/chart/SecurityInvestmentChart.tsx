/*
 * Lays out the charts of an ETF's performance and the switch that marks trades on them. All data
 * and tab state come from useSecurityInvestmentChart, and this component only decides which chart
 * gets which part. A distributing ETF gets two tabs, any other just the price chart.
 */
import { StyleSheet, View } from 'react-native'
import type { PeriodType } from '@/store'
import { Metrics } from '@/theme'
import { ChartSwitch } from '../../../charts/ChartSwitch'
import { SegmentedControl } from '../../../ui/SegmentedControl'
import { SegmentedControlContent } from '../../../ui/SegmentedControlContent'
import { SecurityChart } from './SecurityChart'
import { ReturnChartType, useSecurityInvestmentChart } from './useSecurityInvestmentChart'

interface SecurityInvestmentChartProps {
  securityId: number
  period: PeriodType
  /** Given where the ETF is shown as a part of that portfolio. */
  portfolioId?: number
  /**
   * Handed on to the charts unchanged; nothing is fetched here.
   */
  fetching?: boolean
}

const styles = StyleSheet.create({ block: { gap: Metrics.grid * 4 } })

/** How an ETF has done. One that pays income has a second chart, which counts that in. */
export const SecurityInvestmentChart = ({
  securityId,
  period,
  portfolioId,
  fetching = false,
}: SecurityInvestmentChartProps) => {
  const chart = useSecurityInvestmentChart({ securityId, period, portfolioId })
  const { activeTabIndex, setActiveTab, events, isEventsVisible, setEventsVisible } = chart
  // What both charts have in common. Hidden events are passed as undefined, so a chart needn't
  // know about the switch.
  const shared = { period, securityId, portfolioId, fetching, events: isEventsVisible ? events : undefined }
  // Built once, as it stands either behind the second tab or alone. It counts as missing only
  // while the store has no history at all; a history without prices is passed on as an empty
  // series.
  const priceReturn = (
    <SecurityChart
      {...shared}
      values={chart.priceReturnValues}
      stats={chart.securityHistory?.stats}
      isMissing={!chart.securityHistory}
      helpContent={chart.helpHistoryContent}
    />
  )
  return (
    <View style={styles.block}>
      {chart.isDistributing ? (
        <>
          <SegmentedControl
            tabs={['Total return', 'Price return']}
            selectedTabIndex={activeTabIndex}
            selectTab={setActiveTab}
          />
          <SegmentedControlContent active={activeTabIndex === ReturnChartType.TotalReturn}>
            <SecurityChart
              {...shared}
              values={chart.totalReturnValues}
              stats={chart.securityTotalReturn?.stats}
              isMissing={!chart.securityTotalReturn}
              helpContent={chart.helpTotalReturnContent}
            />
          </SegmentedControlContent>
          <SegmentedControlContent active={activeTabIndex === ReturnChartType.PriceReturn}>
            {priceReturn}
          </SegmentedControlContent>
        </>
      ) : (
        priceReturn
      )}
      {chart.hasEventSwitch && (
        <ChartSwitch
          label="Buy and Sell events"
          toggled={isEventsVisible}
          disabled={events.length === 0}
          onToggle={setEventsVisible}
        />
      )}
    </View>
  )
}
