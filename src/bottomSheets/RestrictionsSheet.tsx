import type { Ref } from 'react'
import { useRef } from 'react'
import type { SheetHandle, SystemSheets } from '@/services'
import type { BottomSheetHandle } from '@/sheets'
import { BottomSheet, SheetMessage, useBottomSheet } from '@/sheets'
import { Button, Footer } from '@/ui'

type Handle = SheetHandle<SystemSheets['RestrictionsSheet']>

/** Tells that an action needs a portfolio with at least one ETF. */
export const RestrictionsSheet = ({ ref }: { ref?: Ref<Handle> }) => {
  const sheetRef = useRef<BottomSheetHandle>(null)
  useBottomSheet({ ref, sheetRef })
  return (
    <BottomSheet
      ref={sheetRef}
      headerProps={{ hasCancel: true, rightPartText: 'Close' }}
      footer={
        <Footer type="paper">
          <Button title="Close" block onPress={() => sheetRef.current?.dismiss()} />
        </Footer>
      }
    >
      <SheetMessage icon="warning" title="Could not complete action">
        You need to select at least one ETF in order to use this function
      </SheetMessage>
    </BottomSheet>
  )
}
