import { StyleSheet, View } from 'react-native'
import type { SharingData } from '@/api'
import { CompositionChart, investedClasses } from '@/components'
import { formatPercent, navigate, toNumber } from '@/services'
import { Metrics, Typography, useTheme } from '@/theme'
import { Heading, PercentageBar } from '@/ui'
import { CompositionItem } from './CompositionItem'

interface AnalyticsEtfSummaryProps {
  portfolioId: number
  equityTypes: SharingData['equity_types']
  securities: SharingData['securities']
}

const { grid, margin, isSmallDevice } = Metrics

const styles = StyleSheet.create({
  overview: { flexDirection: 'row', alignItems: 'center', gap: margin },
  classes: { flex: 1, gap: margin },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: grid * 2 },
  // Beside the donut a narrow phone has room for no more.
  share: { width: isSmallDevice ? grid * 13 : grid * 22, flexShrink: 1, gap: grid },
  list: { gap: grid * 3 },
})

export const AnalyticsEtfSummary = ({ portfolioId, equityTypes, securities }: AnalyticsEtfSummaryProps) => {
  const { colors } = useTheme().theme
  const shares = investedClasses.map(({ type, name, color }) => ({
    name,
    color: colors[color],
    value: toNumber(equityTypes[type]),
  }))
  return (
    <>
      <View style={styles.overview}>
        <View style={styles.classes}>
          {shares.map(({ name, color, value }) => (
            <View key={name} accessible style={styles.line}>
              <Typography size={14}>{name}</Typography>
              <View style={styles.share}>
                <Typography lineHeight="small" align="right">
                  {formatPercent(value)}
                </Typography>
                <PercentageBar value={value} color={color} />
              </View>
            </View>
          ))}
        </View>
        <CompositionChart title="ETFs" count={securities.length} items={shares} />
      </View>
      <View style={styles.list}>
        <Heading size={20}>Portfolio composition</Heading>
        {securities.map((security) => (
          <CompositionItem
            key={security.id}
            security={security}
            onPress={() =>
              navigate('Tunnels', 'SecurityScreen', { portfolioId, securityId: security.id, isReview: true })
            }
          />
        ))}
      </View>
    </>
  )
}
