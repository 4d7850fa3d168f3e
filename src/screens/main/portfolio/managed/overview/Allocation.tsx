/*
 * Draws a column for each asset class, with its percentage above its name. The figures come from
 * the same hook as the list of holdings, so the two match.
 */
import { StyleSheet, View } from 'react-native'
import type { Portfolio } from '@/api'
import { useAssetClassColors } from '@/components'
import { formatPercent } from '@/services'
import { Typography } from '@/theme'
import { useAssetClasses } from '../../holdings/useAssetClasses'

const styles = StyleSheet.create({ row: { flexDirection: 'row' }, column: { flex: 1, alignItems: 'center' } })

/** The shares of the asset classes that the portfolio holds, side by side. */
export const Allocation = ({ portfolio }: { portfolio: Portfolio }) => {
  const colors = useAssetClassColors()
  const { sections, cashAmount } = useAssetClasses(portfolio)
  // Cash isn't one of the sections, so it is added as the last column. Sections of 60 and 30 with
  // 10 in cash give three columns; with no cash there are two.
  const columns = cashAmount > 0 ? [...sections, { type: 'Cash', amount: cashAmount }] : sections
  // A portfolio that holds nothing gets no empty row.
  if (columns.length === 0) return null
  return (
    <View style={styles.row} testID="allocation">
      {columns.map(({ type, amount }) => (
        <View key={type} accessible style={styles.column}>
          <Typography size={18} weight="semibold" style={{ color: colors[type] }}>
            {formatPercent(amount, { fractionalLength: 1 })}
          </Typography>
          <Typography size={12}>{type}</Typography>
        </View>
      ))}
    </View>
  )
}
