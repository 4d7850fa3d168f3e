/*
 * Two notices that only inform: each puts its own message into one shared frame whose single
 * button closes it. The frame owns the handle of the sheet and links it to the caller's `ref`, so
 * a notice just passes that `ref` on.
 */
import type { ReactNode, Ref } from 'react'
import { useRef } from 'react'
import type { SheetHandle, SystemSheets } from '@/services'
import type { BottomSheetHandle } from '@/sheets'
import { BottomSheet, SheetMessage, useBottomSheet } from '@/sheets'
import { Button, Footer } from '@/ui'
import { useMinimumDeposit } from './useMinimumDeposit'

/**
 * Both notices take this same type of handle, although it is named after one of them.
 */
interface NoticeProps {
  ref?: Ref<SheetHandle<SystemSheets['ChangeRecurringPaymentSheet']>>
}

const NoticeSheet = ({ ref, children }: NoticeProps & { children: ReactNode }) => {
  const sheetRef = useRef<BottomSheetHandle>(null)
  // No `setParams` is given here: the texts don't depend on what the sheet is opened with.
  useBottomSheet({ ref, sheetRef })
  return (
    <BottomSheet
      ref={sheetRef}
      footer={
        <Footer type="paper">
          <Button title="OK" block onPress={() => sheetRef.current?.dismiss()} />
        </Footer>
      }
    >
      {children}
    </BottomSheet>
  )
}

/** A new monthly amount has to wait for the first payment. */
export const MonthlyPaymentDisclaimerSheet = ({ ref }: NoticeProps) => {
  // Read here and not in the frame, since the other notice names no sum. It appears twice in the
  // text, so both places stay the same.
  const minimum = useMinimumDeposit()
  return (
    <NoticeSheet ref={ref}>
      <SheetMessage title="Monthly payments" align="left">
        {`To set up monthly funding of your account, you first need to pay in the initial minimum of ${minimum}.\n\n`}
        {`Brimvale accounts have a minimum initial investment of ${minimum}, after which you have the flexibility to add regular or one-off amounts.`}
      </SheetMessage>
    </NoticeSheet>
  )
}

/** A new monthly amount doesn't change a plan by open banking. */
export const ChangeRecurringPaymentSheet = ({ ref }: NoticeProps) => (
  <NoticeSheet ref={ref}>
    <SheetMessage icon="warning" title="Recurring payments">
      You can setup or adjust the amount and frequency of any recurring payments via the 'options' menu on the
      portfolio page when you're ready to make any changes.
    </SheetMessage>
  </NoticeSheet>
)
