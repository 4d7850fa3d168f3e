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

/** Without open banking the bank can only pay monthly: the amount of another intended plan will change. */
export const isPlannedAmountOpen = (state: RootState, portfolioId: number) =>
  isClientApproved(getClient(state)) &&
  !offersOpenBanking(state) &&
  getPortfolioQuickStart(state, portfolioId).frequency !== 'MONTHLY'
