import { useRef } from 'react'
import { BottomSheetsContainer } from '@/bottomSheets'
import { useAppDispatch } from '@/hooks'
import { SystemSheetService } from '@/services'
import type { BottomSheetHandle } from '@/sheets'
import { ISASheet, SIPPSheet } from '@/sheets'
import { PortfolioActions } from '@/store'
import { Button } from '@/ui'
import { Group } from './Group'

export const PromotionStates = () => {
  const isaSheet = useRef<BottomSheetHandle>(null)
  const sippSheet = useRef<BottomSheetHandle>(null)
  const dispatch = useAppDispatch()

  const openQuickStart = () => {
    dispatch(PortfolioActions.setDraftQuickStart({ quickStart: { frequency: 'MONTHLY' } }))
    SystemSheetService.present('QuickStartSheet', { isCreatePortfolio: true, startStep: 1 })
  }
  const drawButton = (title: string, onPress: () => void) => (
    <Button title={title} type="outline" size="small" onPress={onPress} />
  )
  return (
    <>
      <Group title="Each button opens its sheet">
        <Button title="ISA" type="outline" size="small" onPress={() => isaSheet.current?.present()} />
        <Button title="Pension" type="outline" size="small" onPress={() => sippSheet.current?.present()} />
        {drawButton('No funds', () => SystemSheetService.present('NoFundsSheet', {}))}
        {drawButton('Monthly payments', () =>
          SystemSheetService.present('MonthlyPaymentDisclaimerSheet', {}),
        )}
        {drawButton('Recurring payments', () =>
          SystemSheetService.present('ChangeRecurringPaymentSheet', {}),
        )}
        {drawButton('Quick start of a new portfolio', openQuickStart)}
      </Group>
      <ISASheet ref={isaSheet} />
      <SIPPSheet ref={sippSheet} />
      <BottomSheetsContainer />
    </>
  )
}
