import type { Ref } from 'react'
import { useRef } from 'react'
import { SettlementRiskText } from '@/components'
import type { SheetHandle, SystemSheets } from '@/services'
import type { BottomSheetHandle } from '@/sheets'
import { BottomSheet, SheetMessage, useBottomSheet } from '@/sheets'
import { Button, Footer } from '@/ui'
import { useNextStep } from './useNextStep'

type Parameters = SystemSheets['SettlementRiskDelaySheet']

/** Asks before an action on an ETF whose trades settle slowly. */
export const SettlementRiskDelaySheet = ({ ref }: { ref?: Ref<SheetHandle<Parameters>> }) => {
  const sheetRef = useRef<BottomSheetHandle>(null)
  const { setNextStep, runNextStep } = useNextStep()
  const setParams = ({ onContinue }: Parameters) => setNextStep(onContinue)
  useBottomSheet({ ref, sheetRef, setParams })

  const close = () => sheetRef.current?.dismiss()
  const handleContinue = () => {
    close()
    runNextStep()
  }
  return (
    <BottomSheet
      ref={sheetRef}
      footer={
        <Footer type="paper">
          <Button title="Cancel" type="outline" block onPress={close} />
          <Button title="Continue" block onPress={handleContinue} />
        </Footer>
      }
    >
      <SheetMessage icon="clock" title="Trades in this ETF may take longer to settle">
        <SettlementRiskText size={16} />
      </SheetMessage>
    </BottomSheet>
  )
}
