/*
 * Draws one card for each slice, in the order given, with its name, colour and weight. The weight
 * passes through `toFinite` before it reaches the card.
 */
import { StyleSheet, View } from 'react-native'
import type { Slice } from '@/api'
import { toFinite } from '@/services'
import { Metrics } from '@/theme'
import { HoldingCard } from '../../holding/HoldingCard'
import type { HoldingPress } from './Pane'

interface SlicesProps {
  slices: Slice[]
  kind: 'REGION' | 'SECTOR'
  /**
   * A press passes on the slice's id together with `kind`, which tells the receiver whether it is
   * a region or a sector.
   */
  onHoldingPress?: HoldingPress
}

const styles = StyleSheet.create({ list: { gap: Metrics.grid * 3 } })

/** All regions of an ETF, or all its sectors. */
export const Slices = ({ slices, kind, onHoldingPress }: SlicesProps) => (
  <View style={styles.list}>
    {slices.map(({ id, name, color, actual_weight }) => (
      <HoldingCard
        key={id}
        name={name}
        color={color}
        actual={toFinite(actual_weight)}
        onPress={onHoldingPress && (() => onHoldingPress(id, kind))}
      />
    ))}
  </View>
)
