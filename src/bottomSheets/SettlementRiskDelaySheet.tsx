import type { Ref } from 'react'
import { useRef, useState } from 'react'
import type { SheetHandle, SystemSheets } from '@/services'
import type { BottomSheetHandle } from '@/sheets'
import { BottomSheet, SheetMessage, useBottomSheet, useBrimvaleLinks } from '@/sheets'
import { Metrics } from '@/theme'
import { Button, Footer, TextLink } from '@/ui'

type Parameters = SystemSheets['SettlementRiskDelaySheet']

/** Asks before an action on an ETF whose trades settle slowly. */
export const SettlementRiskDelaySheet = ({ ref }: { ref?: Ref<SheetHandle<Parameters>> }) => {
  const sheetRef = useRef<BottomSheetHandle>(null)
  const [{ onContinue }, setParams] = useState<Partial<Parameters>>({})
  useBottomSheet({ ref, sheetRef, setParams })
  const { handlePressOnSettlementRisk } = useBrimvaleLinks()

  const close = () => sheetRef.current?.dismiss()
  const handleContinue = () => {
    close()
    onContinue?.()
  }
  return (
    <BottomSheet
      ref={sheetRef}
      footer={
        <Footer type="paper" style={{ gap: Metrics.margin }}>
          <Button title="Cancel" type="outline" block onPress={close} />
          <Button title="Continue" block onPress={handleContinue} />
        </Footer>
      }
    >
      <SheetMessage icon="clock" title="Trades in this ETF may take longer to settle" buttons={2}>
        Buy and sell trades for this ETF may take longer to settle than the usual two business days (‘T+2’).
        Read more{' '}
        <TextLink size={16} onPress={handlePressOnSettlementRisk}>
          here
        </TextLink>
        .
      </SheetMessage>
    </BottomSheet>
  )
}
