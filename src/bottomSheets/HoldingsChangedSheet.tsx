import type { Ref } from 'react'
import { useRef, useState } from 'react'
import { useBusyPress, useEditWeights } from '@/hooks'
import type { SheetHandle, SystemSheets } from '@/services'
import type { BottomSheetHandle } from '@/sheets'
import { BottomSheet, SheetMessage, useBottomSheet } from '@/sheets'
import { Button, Footer } from '@/ui'

type Parameters = SystemSheets['HoldingsChangedSheet']

/** Leads to new target weights before the portfolio is traded as a whole again. */
export const HoldingsChangedSheet = ({ ref }: { ref?: Ref<SheetHandle<Parameters>> }) => {
  const sheetRef = useRef<BottomSheetHandle>(null)
  const [{ portfolioId }, setParams] = useState<Parameters>({ portfolioId: 0 })
  useBottomSheet({ ref, sheetRef, setParams })
  const editWeights = useEditWeights({ portfolioId })
  const isClosed = useRef(false)

  const adjust = useBusyPress(() => {
    isClosed.current = false
    return editWeights(() => {
      sheetRef.current?.dismiss()
      return !isClosed.current
    })
  })
  return (
    <BottomSheet
      ref={sheetRef}
      onDismiss={() => {
        isClosed.current = true
      }}
      headerProps={{ hasCancel: true, rightPartText: 'Close' }}
      footer={
        <Footer type="paper">
          <Button
            title="Adjust portfolio weights"
            block
            loading={adjust.isBusy}
            disabled={adjust.isBusy}
            onPress={adjust.press}
          />
        </Footer>
      }
    >
      <SheetMessage title="Holdings in your portfolio have changed">
        {'This may affect the target weights of funds in your portfolio.\n\n'}
        Please review your target weights to continue to use AutoInvest, Rebalance and orders at portfolio
        level.
      </SheetMessage>
    </BottomSheet>
  )
}
