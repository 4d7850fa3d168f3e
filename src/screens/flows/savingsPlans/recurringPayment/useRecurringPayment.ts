/*
 * Gives the screen of an existing plan its payment and nominated account, and a handler that
 * passes both ids on to the next step.
 */
import { useAppSelector, useFlowReport } from '@/hooks'
import { getNominatedAccount, getPortfolioOpenBankingPayments } from '@/store'

export const useRecurringPayment = ({ portfolioId }: { portfolioId: number }) => {
  const report = useFlowReport('RecurringPaymentScreen')
  // Takes the first payment; with none in the list, paymentId below is undefined.
  const [payment] = useAppSelector((state) => getPortfolioOpenBankingPayments(state, portfolioId))
  const nominatedAccount = useAppSelector(getNominatedAccount)
  return {
    payment,
    nominatedAccount,
    handleStopRecurringPayment: () => report('next', { portfolioId, paymentId: payment?.id }),
  }
}
