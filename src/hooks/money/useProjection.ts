import type { Decimal } from '@/api'
import { compare, isZero, SystemSheetService } from '@/services'
import {
  getPortfolio,
  getPortfolioDirectDebitSubscriptions,
  getPortfolioOpenBankingPayments,
  isActive,
  NavigationActions,
  whenKnown,
} from '@/store'
import { useAppStore } from '../io/useAppStore'
import { hasSavingsPlan, reachesMinimum, savesByOpenBanking } from './fundingRules'
import { useApprovalCheck } from './useApprovalCheck'
import { usePortfolioMoney } from './usePortfolioMoney'

interface MonthlyAmounts {
  portfolioId: number
  /** What the client has typed, if anything. "0" where they have emptied the amount of a plan. */
  monthlyDepositFromUser?: Decimal
  monthlyDepositFromPortfolio?: Decimal
}

/** What follows when a client has changed the payments in a portfolio's settings. */
export const useProjection = () => {
  const { dispatch, getState } = useAppStore()
  const checkApproval = useApprovalCheck()
  const { topup, openDirectDebit, openRecurringPayment } = usePortfolioMoney()

  /** Asks whether to stop the savings plan that runs. */
  const openPlanStop = (portfolioId: number) => {
    const state = getState()
    const [payment] = getPortfolioOpenBankingPayments(state, portfolioId)
    const [subscription] = getPortfolioDirectDebitSubscriptions(state, portfolioId)
    if (payment)
      dispatch(
        NavigationActions.setFlow({
          flowName: 'money-recurring-payment-stop',
          screen: 'RecurringPaymentScreen',
          event: 'next',
          parameters: { portfolioId, paymentId: payment.id },
        }),
      )
    else if (subscription)
      dispatch(
        NavigationActions.setFlow({
          flowName: 'money-direct-debit',
          screen: 'DirectDebitSetupScreen',
          event: 'cancel',
          parameters: { portfolioId, subscription },
        }),
      )
  }

  /** Offers a savings plan of the new monthly amount, or the end of the one that runs. */
  const showDirectDebit = ({
    portfolioId,
    monthlyDepositFromUser: amount,
    monthlyDepositFromPortfolio,
  }: MonthlyAmounts) =>
    amount &&
    dispatch(
      whenKnown(['portfolios', 'savingsPlans', 'bankAccounts', 'options'], () => {
        const state = getState()
        const portfolio = getPortfolio(state, portfolioId)
        const [payment] = getPortfolioOpenBankingPayments(state, portfolioId)
        const current = payment?.amount ?? monthlyDepositFromPortfolio ?? 0
        if (!portfolio || compare(amount, current) === 0) return
        if (isZero(amount)) return openPlanStop(portfolioId)
        if (!isActive(portfolio) && !hasSavingsPlan(state, portfolioId)) return

        const sums = [portfolio.contributions?.total, portfolio.current_balance]
        if (!sums.some((sum) => reachesMinimum(state, sum)))
          SystemSheetService.present('MonthlyPaymentDisclaimerSheet', {})
        else if (payment) SystemSheetService.present('ChangeRecurringPaymentSheet', {})
        else if (savesByOpenBanking(state, portfolioId)) openRecurringPayment({ portfolioId, amount })
        else openDirectDebit({ portfolioId, amount })
      }),
    )

  /** Announces a transfer, and shows the bank details for it without waiting. So those must be known by then. */
  const oneOffPaymentTopUp = ({
    oneOffPayment: credit,
    onAnnounce,
    ...amounts
  }: MonthlyAmounts & { oneOffPayment: Decimal; onAnnounce?: () => void }) =>
    dispatch(
      whenKnown(['client', 'requisites'], () => {
        const { portfolioId } = amounts
        if (!checkApproval(portfolioId)) return
        topup({ portfolioId, credit })
        onAnnounce?.()
        dispatch(
          NavigationActions.setFlow({
            flowName: 'money-manual-payment',
            screen: 'ManualTransferAmountScreen',
            parameters: { ...amounts, credit },
          }),
        )
      }),
    )

  return { showDirectDebit, oneOffPaymentTopUp }
}
