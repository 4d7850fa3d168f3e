import { formatMoney, frequencyPeriod } from '@/services'
import type { RootState } from '@/store'
import {
  getClient,
  getPortfolioDirectDebitSubscriptions,
  getPortfolioOpenBankingPayments,
  getPortfolioQuickStart,
  isClientApproved,
} from '@/store'
import { offersOpenBanking } from '../money/fundingRules'

/** "Savings Plan £25 a week", or nothing for a portfolio without a plan. */
export const describeSavingsPlan = (state: RootState, portfolioId: number) => {
  const [recurringPayment] = getPortfolioOpenBankingPayments(state, portfolioId)
  const plan = recurringPayment ?? getPortfolioDirectDebitSubscriptions(state, portfolioId)[0]
  return plan && `Savings Plan ${formatMoney(plan.amount)} ${frequencyPeriod(recurringPayment?.frequency)}`
}

/**
 * Whether the amount of the planned savings plan will still change: without open banking a plan can only pay monthly.
 */
export const isPlannedAmountOpen = (state: RootState, portfolioId: number) =>
  isClientApproved(getClient(state)) &&
  !offersOpenBanking(state) &&
  getPortfolioQuickStart(state, portfolioId).frequency !== 'MONTHLY'
