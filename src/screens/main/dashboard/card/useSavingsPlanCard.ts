import { useAppSelector, useFeatureToggle } from '@/hooks'
import { formatMoney, frequencyPeriod } from '@/services'
import {
  getClient,
  getNominatedAccount,
  getPortfolioDirectDebitSubscriptions,
  getPortfolioOpenBankingPayments,
  getPortfolioQuickStart,
  isClientApproved,
  isLumpSum,
  isQuickStartActive,
} from '@/store'

/** What the dashboard tells about a portfolio's savings plan: one that runs, or one to be finished. */
export const useSavingsPlanCard = (portfolioId: number) => {
  const [recurringPayment] = useAppSelector((state) => getPortfolioOpenBankingPayments(state, portfolioId))
  const [subscription] = useAppSelector((state) => getPortfolioDirectDebitSubscriptions(state, portfolioId))
  const quickStart = useAppSelector((state) => getPortfolioQuickStart(state, portfolioId))
  const isApproved = isClientApproved(useAppSelector(getClient))
  const isSupportedByBank = useAppSelector(getNominatedAccount)?.bank.recurring_payment_support ?? false
  const isRecurringPaymentsEnabled = useFeatureToggle('recurring-payments-release') && isSupportedByBank

  const plan = recurringPayment ?? subscription
  if (plan) {
    const period = frequencyPeriod(recurringPayment?.frequency)
    return { hasSavingsPlan: true, text: `Savings Plan ${formatMoney(plan.amount)} ${period}` }
  }
  if (!isQuickStartActive(quickStart) || isLumpSum(quickStart)) return { hasSavingsPlan: false }
  // Without such payments the bank can only pay monthly: the amount of another plan will change.
  const isAmountOpen = isApproved && !isRecurringPaymentsEnabled && quickStart.frequency !== 'MONTHLY'
  const amount = isAmountOpen ? '' : ` ${formatMoney(quickStart.amount)}`
  return { hasSavingsPlan: false, text: `Finish setting up Savings plan${amount}` }
}
