/*
 * Presents a savings plan and, once the client continues, starts the flow that sets it up. Both
 * exported sheets are the same component with a different `flowName`, which decides where the
 * client is led and whether frequencies are shown. The portfolio, amount and quick start flag
 * given on opening choose the texts and the event, and the first two travel on to the flow.
 */
import type { Ref } from 'react'
import { useRef, useState } from 'react'
import { useAppDispatch } from '@/hooks'
import type { SheetHandle, SystemSheets } from '@/services'
import { AnalyticService, trackPlanInterest } from '@/services'
import type { BottomSheetHandle } from '@/sheets'
import { FrequencyLabels, PromoText, SavingsPlanSheet, useBottomSheet } from '@/sheets'
import { NavigationActions } from '@/store'
import { PlanDescription } from './PlanDescription'

type Parameters = SystemSheets['PromoSavingsPlanTLSheet']

interface PromoProps {
  ref?: Ref<SheetHandle<Parameters>>
}

const PromoSheet = ({
  ref,
  flowName,
}: PromoProps & { flowName: 'money-recurring-payment-setup' | 'money-direct-debit' }) => {
  const sheetRef = useRef<BottomSheetHandle>(null)
  // Partial, because every parameter is missing until the sheet is opened.
  const [{ portfolio, amount, hasQuickStart }, setParams] = useState<Partial<Parameters>>({})
  useBottomSheet<Parameters>({ ref, sheetRef, setParams })
  const dispatch = useAppDispatch()

  // Sends one event at most: a quick start has its own, any other start is tracked with the
  // portfolio, and without a portfolio nothing is tracked. The flow starts in all three cases.
  const handleContinue = () => {
    if (portfolio && hasQuickStart) AnalyticService.trackEvent('sp_promo_finish_continued')
    else if (portfolio) trackPlanInterest('sp_promo_continued', portfolio)
    sheetRef.current?.dismiss()
    dispatch(NavigationActions.setFlow({ flowName, parameters: { portfolioId: portfolio?.id, amount } }))
  }
  // Only the recurring payment flow shows this. After a quick start it asks for confirmation in
  // place of listing the frequencies.
  const frequencies = hasQuickStart ? (
    <PromoText weight="semibold" align="center">
      Confirm amount and frequency
    </PromoText>
  ) : (
    <FrequencyLabels />
  )
  return (
    <SavingsPlanSheet
      ref={sheetRef}
      title={hasQuickStart ? 'One step\nto Savings plan' : 'Set up\nSavings plan'}
      onSubmit={handleContinue}
    >
      {flowName === 'money-recurring-payment-setup' && frequencies}
      <PlanDescription />
    </SavingsPlanSheet>
  )
}

/** Leads to a plan by open banking. */
export const PromoSavingsPlanTLSheet = ({ ref }: PromoProps) => (
  <PromoSheet ref={ref} flowName="money-recurring-payment-setup" />
)

/** Leads to a plan by direct debit, which is always monthly. */
export const PromoSavingsPlanDDSheet = ({ ref }: PromoProps) => (
  <PromoSheet ref={ref} flowName="money-direct-debit" />
)
