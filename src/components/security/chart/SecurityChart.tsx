import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { SecurityHistory, TradeEvent } from '@/api'
import type { PeriodType } from '@/store'
import { getSecurityKey } from '@/store'
import { Metrics, useTheme } from '@/theme'
import { ChartFigures } from '../../../charts/ChartFigures'
import { getProfitColors } from '../../../charts/getProfitColors'
import { LineChart } from '../../../charts/line/LineChart'
import { LineChartMetrics } from '../../../charts/line/LineChartMetrics'
import { formatChartValue } from '../../../charts/line/series'
import type { ChartEvent, SeriesPoint } from '../../../charts/line/types'
import { Placeholder } from '../../../ui/placeholder/Placeholder'
import { PlaceholderBlock } from '../../../ui/placeholder/PlaceholderBlock'
import { MissingData } from '../../errors/MissingData'
import { ReturnCard, returnCardHeight } from './ReturnCard'
import { SecurityEventCard } from './SecurityEventCard'
import { useSecurityChart } from './useSecurityChart'

interface SecurityChartProps {
  values: SeriesPoint[]
  period: PeriodType
  helpContent: string
  stats?: SecurityHistory['stats']
  events?: ChartEvent<TradeEvent>[]
  securityId: number
  portfolioId?: number
  fetching: boolean
  /** The store holds no answer. One without any values tells of a new ETF. */
  isMissing: boolean
}

const { chartHeight, horizontalAxisHeight, horizontalAxisPadding, vertexAxisHeight } = LineChartMetrics
const wholeHeight = chartHeight + horizontalAxisHeight + horizontalAxisPadding

const styles = StyleSheet.create({
  block: { gap: Metrics.grid * 2 },
  loadingFigures: { height: returnCardHeight },
})

/** The return of the period over the line that led there. */
export const SecurityChart = ({
  values,
  period,
  helpContent,
  stats,
  events,
  securityId,
  portfolioId,
  fetching,
  isMissing,
}: SecurityChartProps) => {
  const { theme } = useTheme()
  const [selectedIndex, setSelectedIndex] = useState(-1)
  const { min, max, returnMoney, returnPercent } = useSecurityChart({ values, period, stats })
  const colors = getProfitColors(returnMoney ?? '0', theme)
  const isInPortfolio = portfolioId !== undefined
  const last = values.at(-1)
  const lastValue = isInPortfolio && last ? [values.map(({ date }) => ({ date, value: last.value }))] : []
  const selected = values[selectedIndex]
  const height = isInPortfolio ? wholeHeight : wholeHeight + 2 * vertexAxisHeight
  return (
    <View style={styles.block}>
      <ChartFigures selected={selected} fetching={fetching} placeholderStyle={styles.loadingFigures}>
        <ReturnCard {...{ returnMoney, returnPercent, period, helpContent }} color={colors.figures} />
      </ChartFigures>
      <Placeholder fetching={fetching} fetchingContent={() => <PlaceholderBlock style={{ height }} />}>
        <LineChart
          data={[values, ...lastValue]}
          min={min}
          max={max}
          smoothness
          showAxis={!isInPortfolio}
          formatter={formatChartValue}
          options={[
            { color: colors.line, eventColor: colors.events },
            { color: theme.colors.border, dashed: true, hidePointer: true },
          ]}
          events={events}
          eventInfo={(info) => <SecurityEventCard {...info} {...{ securityId, portfolioId }} />}
          onShowTooltip={setSelectedIndex}
          emptyContent={
            isMissing ? (
              <MissingData dataKey={getSecurityKey(securityId, portfolioId)} style={{ height }} />
            ) : undefined
          }
        />
      </Placeholder>
    </View>
  )
}
