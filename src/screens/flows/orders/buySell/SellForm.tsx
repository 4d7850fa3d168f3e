/*
 * Lays out the selling side of an order: what is sold, the amount, and the value that can be sold
 * with a button to take all of it. The form's state and the "Sell all" handler come from `order`.
 */
import { StyleSheet, View } from 'react-native'
import { formatMoney } from '@/services'
import { Typography } from '@/theme'
import { TextButton } from '@/ui'
import { AmountField } from './AmountField'
import { getSellError } from './amountErrors'
import { Preview } from './Preview'
import type { BuySell } from './useBuySell'

const styles = StyleSheet.create({
  all: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
})

export const SellForm = ({ order }: { order: BuySell }) => {
  const { control, security, isLoading, availableValue, handleSellAll } = order
  // For display only. The check below gets the unformatted `availableValue`, so digits beyond the
  // pence still count there. The label calls it a holding for one security and settled holdings
  // for the whole portfolio.
  const value = formatMoney(availableValue, { isFloat: true, requiredPence: true })
  return (
    <>
      <Preview
        title="Sell"
        description={
          'We’ll sell based on your portfolio’s target weights,\nstarting with the most overweight holdings'
        }
        security={security}
      />
      <AmountField
        control={control}
        getError={(amount) => getSellError(amount, availableValue)}
        editable={!isLoading}
      />
      <View style={styles.all}>
        <Typography size={14} lineHeight="small">
          {`${security ? 'Value of holding' : 'Settled holdings'} ${value}`}
        </Typography>
        <TextButton title="Sell all" disabled={isLoading} onPress={handleSellAll} />
      </View>
    </>
  )
}
