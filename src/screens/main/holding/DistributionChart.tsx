/*
 * Splits a total in two, the holding's weight and the remainder up to 100, and sets both sides
 * above a chart of what the ETFs contribute. Either side passes its percentage with the same total
 * to ShareAmount, which turns it into money. The flag for one portfolio switches on the target
 * figures and changes the wording of the remainder.
 */
import { StyleSheet, View } from 'react-native'
import type { Decimal } from '@/api'
import type { Share } from '@/charts'
import { PercentChart } from '@/charts'
import { TargetWeight, WeightLabels } from '@/components'
import { formatMinimalPercent, subtract } from '@/services'
import { Metrics, Typography } from '@/theme'
import { ShareAmount } from './ShareAmount'

interface DistributionChartProps {
  name: string
  /** Both in percent. */
  actual?: Decimal | null
  target?: Decimal | null
  /** What each ETF contributes, in percent of the total. */
  values: Share[]
  totalAmount: Decimal
  isOnePortfolio: boolean
}

const { grid } = Metrics

const styles = StyleSheet.create({
  figures: { gap: grid * 2 },
  sides: { flexDirection: 'row', gap: grid * 4 },
  side: { flex: 1 },
})

/** The weight and the worth of one holding beside all the rest. */
export const DistributionChart = ({
  name,
  actual,
  target,
  values,
  totalAmount,
  isOnePortfolio,
}: DistributionChartProps) => {
  // A missing weight counts as zero, which leaves the full 100 for the rest.
  const weight = actual ?? '0'
  // A weight of 12.5 leaves 87.5. The rest comes from the weight and not from the chart's values,
  // so the two sides belong together even if `values` is empty.
  const rest = subtract(100, weight)
  return (
    <View style={styles.figures}>
      {isOnePortfolio && <WeightLabels showTarget align="left" />}
      <View style={styles.sides}>
        <View accessible style={styles.side}>
          <Typography size={24} weight="semibold" lineHeight="small">
            {formatMinimalPercent(weight)}
            {isOnePortfolio && <TargetWeight target={target} />}
          </Typography>
          <ShareAmount weight={weight} total={totalAmount} />
          <Typography size={14}>{`${name} (Equity)`}</Typography>
        </View>
        <View accessible style={styles.side}>
          <Typography size={24} weight="semibold" lineHeight="small" align="right">
            {formatMinimalPercent(rest)}
          </Typography>
          <ShareAmount weight={rest} total={totalAmount} align="right" />
          <Typography size={14} align="right">
            {`Rest of ${isOnePortfolio ? 'portfolio' : 'all portfolios'}`}
          </Typography>
        </View>
      </View>
      <PercentChart data={values} itemOffset={1} />
    </View>
  )
}
