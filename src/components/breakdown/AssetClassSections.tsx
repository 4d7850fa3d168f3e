/*
 * Lays out a portfolio's holdings by asset class, then a cash row and a note on rounding. The
 * caller groups the items, works out the shares and draws each item, so nothing here depends on
 * what an item is. The given order is kept.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Decimal } from '@/api'
import { formatPercent } from '@/services'
import { Metrics } from '@/theme'
import { Heading } from '../../ui/Heading'
import { PoundsWithPence } from '../../ui/PoundsWithPence'
import { SmallPrint } from '../../ui/SmallPrint'

/**
 * The type is the section's React key, so it may occur only once. renderItem goes straight to map,
 * which also passes it the index and the array.
 */
interface AssetClassSectionsProps<Item> {
  /** Shares are in percent. */
  sections: { type: string; items: Item[]; amount: number }[]
  /**
   * In percent, like the shares. At zero or below, the whole cash row is left out, even if
   * cashValue is given.
   */
  cashAmount: number
  /** In pounds, where the client holds it. */
  cashValue?: Decimal
  /** Gives each element its key. */
  renderItem: (item: Item) => ReactNode
}

const { grid } = Metrics

const styles = StyleSheet.create({
  sections: { gap: grid * 6 },
  section: { gap: grid * 3 },
  cash: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
})

/** The ETFs of a managed or ready-made portfolio by asset class, and its cash. */
export const AssetClassSections = <Item,>({
  sections,
  cashAmount,
  cashValue,
  renderItem,
}: AssetClassSectionsProps<Item>) => (
  <View style={styles.sections}>
    {sections.map(({ type, items, amount }) => (
      <View key={type} style={styles.section}>
        <Heading size={18}>{`${type} ${formatPercent(amount, { fractionalLength: 1 })}`}</Heading>
        {items.map(renderItem)}
      </View>
    ))}
    {cashAmount > 0 && (
      <View accessible style={styles.cash}>
        <Heading size={18}>{`Cash ${formatPercent(cashAmount)}`}</Heading>
        <PoundsWithPence amount={cashValue} size={18} weight="semibold" />
      </View>
    )}
    <SmallPrint>
      Numbers might not add up to 100 percent due to rounding. The numbers above include all trades as soon as
      they have been executed. You can check the status of any trade on your account on the Transactions
      screen.
    </SmallPrint>
  </View>
)
