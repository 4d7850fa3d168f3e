/*
 * Lays the lines out in sections, each under a heading with its class and percentage, and hands
 * the pressed line back to the caller. The order is that of `data` and its `items`, and a class
 * without items still gets its heading. The rows are all rendered at once, in plain views that do
 * not scroll by themselves.
 */
import { StyleSheet, View } from 'react-native'
import { formatPercent } from '@/services'
import { Metrics } from '@/theme'
import { Heading } from '../../ui/Heading'
import type { AllocationLine } from './AllocationItem'
import { AllocationItem } from './AllocationItem'

/**
 * `type` is the React key of a section and `id` that of a row, so types must differ within `data`,
 * and ids within one section.
 */
interface AllocationListProps {
  /** One for each asset class; its `amount` is in percent. */
  data: { type: string; amount: number; items: AllocationLine[] }[]
  hideAmount?: boolean
  onItemPress: (item: AllocationLine) => void
}

const { grid } = Metrics

const styles = StyleSheet.create({ list: { gap: grid * 6 }, section: { gap: grid * 3 } })

/** The ETFs of a model portfolio, by asset class. */
export const AllocationList = ({ data, hideAmount = false, onItemPress }: AllocationListProps) => (
  <View style={styles.list}>
    {data.map(({ type, amount, items }) => (
      <View key={type} style={styles.section}>
        <Heading size={16}>{`${type} ${formatPercent(amount, { fractionalLength: 1 })}`}</Heading>
        {items.map((item) => (
          <AllocationItem
            key={item.id}
            item={item}
            hideAmount={hideAmount}
            onPress={() => onItemPress(item)}
          />
        ))}
      </View>
    ))}
  </View>
)
