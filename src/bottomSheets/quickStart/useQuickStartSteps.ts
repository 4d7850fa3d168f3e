/*
 * Derives the steps from the draft in the store, so that an answer written there brings the next
 * step into the list at once.
 */
import { useAppSelector } from '@/hooks'
import { getDraftQuickStart } from '@/store'

export type StepType = 'promo' | 'frequency' | 'day' | 'date' | 'amount'

/** The steps that the client can reach so far: the list grows with each answer. */
export const useQuickStartSteps = (isCreatePortfolio: boolean) => {
  const { frequency, day_of_month, start_day_week } = useAppSelector(getDraftQuickStart)
  // The order is the order of the flow, and callers use positions in the filtered list. A new
  // portfolio with an empty draft has only the frequency; MONTHLY adds the date at 1, and a chosen
  // day adds the amount at 2.
  const steps: { type: StepType; title: string; visible: boolean }[] = [
    { type: 'promo', title: 'Promo', visible: !isCreatePortfolio },
    { type: 'frequency', title: 'Select frequency', visible: true },
    { type: 'day', title: 'Choose a day', visible: frequency === 'WEEKLY' || frequency === 'FORTNIGHT' },
    { type: 'date', title: 'Choose a day', visible: frequency === 'MONTHLY' },
    { type: 'amount', title: 'Amount', visible: Boolean(day_of_month || start_day_week) },
  ]
  return { quickStartSteps: steps.filter(({ visible }) => visible) }
}
