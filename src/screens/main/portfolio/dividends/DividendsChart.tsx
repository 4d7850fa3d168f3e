import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { EmptyChart, StackedBarChart } from '@/charts'
import { useIsDataFetched } from '@/hooks'
import type { PeriodType } from '@/store'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet, useTheme } from '@/theme'
import { Placeholder, PlaceholderBlock } from '@/ui'
import { getPageKey } from '../getPageKey'
import { DividendsCard } from './DividendsCard'
import { DividendsHeader } from './DividendsHeader'
import { useDividendsChart } from './useDividendsChart'

interface DividendsChartProps {
  portfolioId: number
  period: PeriodType
}

const { grid } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    block: { gap: grid * 4 },
    chart: { height: 204 },
    chartOfNone: { height: 242 },
    legend: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', gap: grid },
    swatch: { width: 12, height: 12, borderRadius: 3, backgroundColor: colors.primarySurface25 },
    paid: { color: colors.contentOnBackgroundMinor },
  })

/** The income that the portfolio's ETFs have paid, month by month. */
export const DividendsChart = ({ portfolioId, period }: DividendsChartProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const { primarySurface25, primarySurface45 } = useTheme().theme.colors
  const { isDataFetched } = useIsDataFetched(getPageKey(portfolioId))
  const [selectedIndex, setSelectedIndex] = useState(-1)
  const { dividendsValues, hasDividendsSecurities } = useDividendsChart({ portfolioId, period })
  const { data, max, paidValue } = dividendsValues
  const size = hasDividendsSecurities ? styles.chart : styles.chartOfNone
  return (
    <View style={styles.block}>
      <DividendsHeader selected={data[selectedIndex]} paidValue={paidValue} isLoading={!isDataFetched} />
      {hasDividendsSecurities && (
        <View style={styles.legend}>
          <View style={styles.swatch} />
          <Typography size={12} lineHeight="small" style={styles.paid}>
            Paid
          </Typography>
        </View>
      )}
      <Placeholder fetching={!isDataFetched} fetchingContent={() => <PlaceholderBlock style={size} />}>
        <View style={size}>
          <StackedBarChart
            data={data}
            max={max}
            options={[{ color: primarySurface25, selectedColor: primarySurface45 }]}
            hideTooltip={false}
            tooltip={(index, side, style) => {
              const { date = '', paidOutBySecurity } = data[index] ?? {}
              return <DividendsCard date={date} dividends={paidOutBySecurity} side={side} style={style} />
            }}
            onShowTooltip={setSelectedIndex}
            emptyContent={
              hasDividendsSecurities ? undefined : (
                <EmptyChart
                  type="text"
                  text={'This portfolio does not hold any\ndividend paying securities'}
                />
              )
            }
          />
        </View>
      </Placeholder>
    </View>
  )
}
