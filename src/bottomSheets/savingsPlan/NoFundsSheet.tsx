/*
 * Tells the client that a portfolio needs its first payment, and offers to go and make it. The
 * portfolio arrives as a parameter when the sheet is opened and is kept in state until a button is
 * pressed. The sum in the text comes from the store through `useMinimumDeposit`.
 */
import type { Ref } from 'react'
import { useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { usePortfolioMoney } from '@/hooks'
import type { SheetHandle, SystemSheets } from '@/services'
import type { BottomSheetHandle } from '@/sheets'
import { BottomSheet, SheetMessage, useBottomSheet } from '@/sheets'
import { Metrics } from '@/theme'
import { Button, Footer, Icon } from '@/ui'
import { useMinimumDeposit } from './useMinimumDeposit'

type Parameters = SystemSheets['NoFundsSheet']

const { margin } = Metrics

const styles = StyleSheet.create({
  icon: { alignSelf: 'center', marginBottom: margin * 2 },
})

/** A managed portfolio takes a savings plan only after its first payment. */
export const NoFundsSheet = ({ ref }: { ref?: Ref<SheetHandle<Parameters>> }) => {
  const sheetRef = useRef<BottomSheetHandle>(null)
  // Starts empty, because the sheet is mounted before it has been opened with a portfolio.
  const [{ portfolio }, setParams] = useState<Parameters>({})
  useBottomSheet({ ref, sheetRef, setParams })
  const { openAddFunds } = usePortfolioMoney()
  const minimum = useMinimumDeposit()

  const close = () => sheetRef.current?.dismiss()
  const handleAddFunds = () => {
    // The sheet is dismissed before the money flow opens. Without a portfolio there is nothing to
    // fund, and the button then does no more than OK.
    close()
    if (portfolio) openAddFunds(portfolio.id)
  }
  return (
    <BottomSheet
      ref={sheetRef}
      footer={
        <Footer type="paper">
          <Button title="Add funds" type="outline" block onPress={handleAddFunds} />
          <Button title="OK" block onPress={close} />
        </Footer>
      }
    >
      <SheetMessage
        title="Please fund your portfolio first"
        underTitle={<Icon size={48} source="attentionGreen" style={styles.icon} />}
      >
        {`To set up a Savings Plan, you\nfirst need to invest a minimum of ${minimum} in this portfolio.`}
      </SheetMessage>
    </BottomSheet>
  )
}
