/*
 * Draws the past performance block of a preset: the figures, a line chart, the disclaimer, and a
 * sheet that explains the calculation. The points and their range come from useChart, while the
 * annualised return and the loading flag come in as props. A touch on the chart travels back
 * through setSelectedIndex, which picks the point handed to ChartFigures. The link in the
 * disclaimer opens the sheet through a ref.
 */
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Decimal } from '@/api'
import { ChartFigures, formatChartValue, getProfitColors, LineChart } from '@/charts'
import { MissingData } from '@/components'
import { formatPercent } from '@/services'
import type { BottomSheetHandle } from '@/sheets'
import { HelperSheet } from '@/sheets'
import { getPresetKey } from '@/store'
import { Metrics, Typography, useTheme } from '@/theme'
import { Heading, Placeholder, PlaceholderBlock, TextLink } from '@/ui'
import { useChart } from './useChart'

interface ChartProps {
  presetId: number
  /** The annualised return, in percent. */
  performance: number
  /**
   * The page passes true until its requests count as fetched; placeholders then stand in for the
   * chart.
   */
  fetching: boolean
}

const { grid } = Metrics

/**
 * loadingChart also sizes the missing-data notice, so the chart's place keeps the same height
 * while loading and when there is nothing to draw.
 */
const styles = StyleSheet.create({
  block: { gap: grid * 3 },
  loadingFigures: { width: grid * 32, height: grid * 12 },
  loadingChart: { height: 250 },
})

/**
 * The fee is tested against null, so null and undefined both drop the amount but leave the
 * sentence whole, while a fee of 0 is still stated. With 0.7 the text reads "our yearly platform
 * fee of 0.7%".
 */
const explain = (fee?: Decimal | null) =>
  [
    `The chart simulates how our managed portfolios might have performed, using historical ETF data since March 2004. The monthly returns include each ETF’s current fee (its TER) and our yearly platform fee${fee == null ? '' : ` of ${fee}%`}, and are adjusted for the current mix of ETFs.`,
    'We assume that these fees have not changed since 2004. Trading costs, such as spreads, are not included.',
    'The figures aim to give you a realistic idea of the effect of fees over time without overstating performance, though the actual fees of the past may have varied.',
  ].join('\n\n')

/** How an investment in the preset might have grown. */
export const Chart = ({ presetId, performance, fetching }: ChartProps) => {
  const { theme } = useTheme()
  const { preset, isMissing, investmentReturnValues, min, max } = useChart({ presetId })
  // -1 matches no point, so selected starts as undefined and stays so until the chart reports an
  // index. An index past the end of the series gives undefined too.
  const [selectedIndex, setSelectedIndex] = useState(-1)
  const helpRef = useRef<BottomSheetHandle>(null)
  const selected = investmentReturnValues[selectedIndex]
  // The colour follows the annualised return, not the selected point. The number is turned into
  // text for getProfitColors.
  const color = getProfitColors(String(performance), theme).figures
  return (
    <View style={styles.block}>
      <Heading size={20}>Past performance</Heading>
      <ChartFigures selected={selected} fetching={fetching} placeholderStyle={styles.loadingFigures}>
        <Typography size={20} weight="semibold" style={{ color }}>
          {formatPercent(performance, { withPlus: true })}
        </Typography>
        <Typography size={14}>Annualised return</Typography>
      </ChartFigures>
      <View>
        <Placeholder
          fetching={fetching}
          fetchingContent={() => <PlaceholderBlock style={styles.loadingChart} />}
        >
          <LineChart
            data={[investmentReturnValues]}
            min={min}
            max={max}
            smoothness
            formatter={formatChartValue}
            options={[{ color: theme.colors.secondary }]}
            onShowTooltip={setSelectedIndex}
            emptyContent={
              isMissing ? (
                <MissingData dataKey={getPresetKey(presetId)} style={styles.loadingChart} />
              ) : undefined
            }
          />
        </Placeholder>
      </View>
      <Typography size={14}>
        Source: Bloomberg, March 2004. The chart shows a hypothetical example of how a £10,000 investment
        might have grown, based on past data of the ETFs that are now in our managed portfolios. The returns
        are after fees, but exclude trading costs such as spreads. It is an illustration only: results are not
        guaranteed, and the asset mix may change. Investments can go down as well as up, and you may get back
        less than you invested. Past performance does not show future performance.{' '}
        <TextLink onPress={() => helpRef.current?.present()}>How is this calculated?</TextLink>
      </Typography>
      <HelperSheet ref={helpRef} title="How is this calculated?" content={explain(preset?.fee)} />
    </View>
  )
}
