/*
 * Picks the text for a savings plan from the store, where a running plan wins over an unfinished
 * quick start.
 */
import { describeSavingsPlan, isPlannedAmountOpen, useAppSelector } from '@/hooks'
import { formatMoney } from '@/services'
import { getPortfolioQuickStart, isLumpSum, isQuickStartActive } from '@/store'

/** What the dashboard tells about a portfolio's savings plan: one that runs, or one to be finished. */
export const useSavingsPlanCard = (portfolioId: number) => {
  const plan = useAppSelector((state) => describeSavingsPlan(state, portfolioId))
  const quickStart = useAppSelector((state) => getPortfolioQuickStart(state, portfolioId))
  const isAmountOpen = useAppSelector((state) => isPlannedAmountOpen(state, portfolioId))

  if (plan) return { hasSavingsPlan: true, text: plan }
  // No text is returned here, which makes SavingsPlanCard draw nothing.
  if (!isQuickStartActive(quickStart) || isLumpSum(quickStart)) return { hasSavingsPlan: false }
  // The space belongs to the amount, so the sentence ends cleanly after "Savings plan" while the
  // amount is still open.
  const amount = isAmountOpen ? '' : ` ${formatMoney(quickStart.amount)}`
  return { hasSavingsPlan: false, text: `Finish setting up Savings plan${amount}` }
}
