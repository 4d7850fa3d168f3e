import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import { useAppSelector } from '@/hooks'
import { formatPercent, roundHalfUp, subtract, sum, toNumber } from '@/services'
import { getPreset } from '@/store'
import { Metrics, Typography, useTheme } from '@/theme'
import { PercentChart } from '../../charts/percent/PercentChart'

interface PresetAllocationProps {
  presetId: number
  style?: StyleProp<ViewStyle>
}

const { grid } = Metrics

const styles = StyleSheet.create({
  legend: { flexDirection: 'row', flexWrap: 'wrap', columnGap: grid * 6, marginBottom: grid * 5 },
  pair: { flexDirection: 'row', alignItems: 'baseline', gap: grid * 2 },
  bar: { height: grid, borderRadius: 0, transform: [{ skewX: '31deg' }] },
})

/** How a preset splits in two: all that isn't equities counts as bonds. */
export const PresetAllocation = ({ presetId, style }: PresetAllocationProps) => {
  const { violet, blue } = useTheme().theme.colors
  const stocks = useAppSelector((state) => getPreset(state, presetId)?.preset_stocks)
  const equities = roundHalfUp(sum((stocks ?? []).map(({ amount }) => amount)), 1)
  const shares = [
    { name: 'Equities', value: toNumber(equities), color: violet },
    { name: 'Bonds', value: toNumber(subtract(100, equities)), color: blue },
  ]
  return (
    <View style={style}>
      <View style={styles.legend}>
        {shares.map(({ name, value, color }) => (
          <View key={name} accessible style={styles.pair}>
            <Typography size={24} weight="semibold" lineHeight="small" style={{ color }}>
              {formatPercent(value, { fractionalLength: 1 })}
            </Typography>
            <Typography size={14}>{name}</Typography>
          </View>
        ))}
      </View>
      <PercentChart data={shares} itemOffset={0} style={styles.bar} />
    </View>
  )
}
