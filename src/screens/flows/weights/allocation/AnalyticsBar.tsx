import { StyleSheet, View } from 'react-native'
import { PercentChart } from '@/charts'
import { formatPercent } from '@/services'
import { Metrics, Typography } from '@/theme'
import { useAnalyticsBar } from './useAnalyticsBar'

const { grid } = Metrics

const labels = { STOCK: 'Stocks', BOND: 'Bonds', ALTERNATIVE: 'Alternatives' }

const styles = StyleSheet.create({
  legend: { flexDirection: 'row', flexWrap: 'wrap', columnGap: grid * 3, marginBottom: grid * 2 },
  first: { flexGrow: 1 },
})

/** The asset classes behind the weights. */
export const AnalyticsBar = () => {
  const items = useAnalyticsBar()
  return (
    <View>
      <View style={styles.legend}>
        {items.map(({ type, percent, color }, index) => (
          <Typography key={type} size={14} lineHeight="small" style={index === 0 && styles.first}>
            <Typography size={14} weight="semibold" lineHeight="small" style={{ color }}>
              {formatPercent(percent, { isFloat: false })}
            </Typography>
            {` ${labels[type]}`}
          </Typography>
        ))}
      </View>
      <PercentChart data={items.map((item) => ({ ...item, name: labels[item.type] }))} />
    </View>
  )
}
