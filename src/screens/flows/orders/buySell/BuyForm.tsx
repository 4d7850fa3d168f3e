/*
 * Lays out the buying side of an order: what is bought, the amount and the cash that pays. All
 * state comes from `order`; the amount is checked against `buyLimits` as they are at the current
 * render.
 */
import { AmountField } from './AmountField'
import { getBuyError } from './amountErrors'
import { CashSource } from './CashSource'
import { Preview } from './Preview'
import type { BuySell } from './useBuySell'

export const BuyForm = ({ order }: { order: BuySell }) => {
  const { control, security, isLoading, buyLimits, cashSource } = order
  return (
    <>
      <Preview
        title="Buy"
        description="We’ll buy based on your portfolio’s target weights"
        security={security}
      />
      <AmountField
        control={control}
        getError={(amount) => getBuyError(amount, buyLimits)}
        editable={!isLoading}
      />
      <CashSource {...cashSource} />
    </>
  )
}
