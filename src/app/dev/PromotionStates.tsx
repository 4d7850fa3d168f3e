/*
 * Opens the promotional and system sheets from a row of buttons, in two ways. The ISA and pension
 * sheets are mounted here and presented through refs; the others are asked for by name through
 * SystemSheetService, with BottomSheetsContainer mounted alongside.
 */
import { useRef } from 'react'
import { BottomSheetsContainer } from '@/bottomSheets'
import { useAppDispatch } from '@/hooks'
import { SystemSheetService } from '@/services'
import type { BottomSheetHandle } from '@/sheets'
import { ISASheet, SIPPSheet } from '@/sheets'
import { PortfolioActions } from '@/store'
import { Button } from '@/ui'
import { Group } from './Group'

/**
 * The props are spread last, but their type allows only a title and a handler, so the look stays
 * the same for all buttons.
 */
const Opener = (props: { title: string; onPress: () => void }) => (
  <Button type="outline" size="small" {...props} />
)

export const PromotionStates = () => {
  // Null until the sheet has mounted; the optional call then does nothing instead of throwing.
  const isaSheet = useRef<BottomSheetHandle>(null)
  const sippSheet = useRef<BottomSheetHandle>(null)
  const dispatch = useAppDispatch()

  // The draft goes into the store before the sheet is presented, so the monthly frequency is
  // already there when the sheet is asked for.
  const openQuickStart = () => {
    dispatch(PortfolioActions.setDraftQuickStart({ quickStart: { frequency: 'MONTHLY' } }))
    SystemSheetService.present('QuickStartSheet', { isCreatePortfolio: true, startStep: 1 })
  }
  return (
    <>
      <Group title="Each button opens its sheet">
        <Opener title="ISA" onPress={() => isaSheet.current?.present()} />
        <Opener title="Pension" onPress={() => sippSheet.current?.present()} />
        <Opener title="No funds" onPress={() => SystemSheetService.present('NoFundsSheet', {})} />
        <Opener
          title="Monthly payments"
          onPress={() => SystemSheetService.present('MonthlyPaymentDisclaimerSheet', {})}
        />
        <Opener
          title="Recurring payments"
          onPress={() => SystemSheetService.present('ChangeRecurringPaymentSheet', {})}
        />
        <Opener title="Quick start of a new portfolio" onPress={openQuickStart} />
      </Group>
      <ISASheet ref={isaSheet} />
      <SIPPSheet ref={sippSheet} />
      <BottomSheetsContainer />
    </>
  )
}
