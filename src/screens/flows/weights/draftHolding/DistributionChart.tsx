import { StyleSheet, Text, View } from 'react-native'
import type { Decimal } from '@/api'
import type { Share } from '@/charts'
import { PercentChart } from '@/charts'
import { formatMinimalPercent, subtract, toFinite } from '@/services'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'

interface DistributionChartProps {
  name: string
  /** The new weight, in percent. */
  target?: Decimal
  /** The saved one. */
  currentTarget?: Decimal
  /** What each ETF contributes, in percent of the portfolio. */
  values: Share[]
}

const { grid } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    chart: { gap: grid * 2 },
    legend: { flexDirection: 'row', justifyContent: 'space-between', gap: grid * 4 },
    name: { flexShrink: 1 },
    minor: { color: colors.contentOnBackgroundMinor },
  })

/** The weight of one holding beside all the rest. */
export const DistributionChart = ({ name, target, currentTarget, values }: DistributionChartProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const hasCurrent = toFinite(currentTarget) !== undefined
  const rest = toFinite(target) === undefined ? undefined : subtract(100, target)
  return (
    <View style={styles.chart}>
      <Typography size={14} lineHeight="small">
        {hasCurrent ? (
          <>
            <Text style={styles.minor}>Current Target</Text>
            {' → New target'}
          </>
        ) : (
          'Target'
        )}
      </Typography>
      <View style={styles.legend}>
        <View style={styles.name}>
          <Typography size={18} weight="semibold" lineHeight="small">
            {hasCurrent && <Text style={styles.minor}>{`${formatMinimalPercent(currentTarget)} → `}</Text>}
            {formatMinimalPercent(target)}
          </Typography>
          <Typography size={14}>{`${name} (Equity)`}</Typography>
        </View>
        <View>
          <Typography size={18} weight="semibold" lineHeight="small" align="right">
            {formatMinimalPercent(rest)}
          </Typography>
          <Typography size={14} align="right">
            Rest of this portfolio
          </Typography>
        </View>
      </View>
      <PercentChart data={values} itemOffset={1} />
    </View>
  )
}
