import { StyleSheet, View } from 'react-native'
import type { Preset } from '@/api'
import { usePresetAllocation } from '@/hooks'
import { formatPercent } from '@/services'
import { Metrics, Typography } from '@/theme'
import { InputLabel } from '../../../ui/input/InputLabel'
import { useAssetClassColors } from './useAssetClassColors'

const { grid } = Metrics

const styles = StyleSheet.create({
  block: { flexDirection: 'row', flexWrap: 'wrap', columnGap: grid * 5, rowGap: grid * 2 },
  model: { flexGrow: 1 },
})

/** The chosen preset's title and its shares. Equities and bonds show also when it has none. */
export const PresetAllocation = ({ preset }: { preset: Preset | null }) => {
  const colors = useAssetClassColors()
  const held = usePresetAllocation(preset)
  const missing = ['Bonds', 'Equities'].filter((type) => !held.some((row) => row.type === type))
  const rows = [...missing.map((type) => ({ type, amount: 0 })), ...held]
  return (
    <View style={styles.block} testID="preset-allocation">
      <View accessible style={styles.model}>
        <InputLabel title="Model" />
        <Typography size={18} weight="semibold">
          {preset?.title}
        </Typography>
      </View>
      {rows.map(({ type, amount }) => (
        <View key={type} accessible>
          <InputLabel title={type} />
          <Typography size={18} weight="semibold" style={{ color: colors[type] }}>
            {formatPercent(amount, { fractionalLength: 1 })}
          </Typography>
        </View>
      ))}
    </View>
  )
}
