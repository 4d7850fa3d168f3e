import { StyleSheet, View } from 'react-native'
import type { SharingData } from '@/api'
import { SecurityLabels } from '@/components'
import { formatPercent, toNumber } from '@/services'
import { Metrics, Typography, useTheme } from '@/theme'
import { Card, Logo, PercentageBar, Ticker } from '@/ui'

interface CompositionItemProps {
  security: SharingData['securities'][number]
  onPress: () => void
}

const { grid } = Metrics

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: grid * 3, padding: grid * 3 },
  lines: { flex: 1, gap: grid * 2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: grid * 2 },
  title: { flex: 1 },
  bar: { width: grid * 35, marginLeft: 'auto' },
})

/** One ETF of an outline. */
export const CompositionItem = ({ security, onPress }: CompositionItemProps) => {
  const { violet } = useTheme().theme.colors
  const { title, logo_uri, ticker, target_weight } = security
  return (
    <Card contentStyle={styles.card} onPress={onPress}>
      <Logo uri={logo_uri} size={36} />
      <View style={styles.lines}>
        <View style={styles.line}>
          <Typography weight="semibold" lineHeight="small" style={styles.title}>
            {title}
          </Typography>
          <Typography lineHeight="small">{formatPercent(target_weight)}</Typography>
        </View>
        <View style={styles.line}>
          <Ticker title={ticker} />
          <PercentageBar value={toNumber(target_weight)} color={violet} style={styles.bar} />
        </View>
        <SecurityLabels securityProperties={security} />
      </View>
    </Card>
  )
}
