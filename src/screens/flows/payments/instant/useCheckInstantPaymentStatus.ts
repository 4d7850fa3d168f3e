/*
 * Follows one instant payment from its first status check to the client leaving the screen.
 * Mounting starts the check; a final status is tracked and kept in state, from which the outcome
 * is derived on each render. Leaving refreshes the portfolio first and then reports the next step.
 */
import { useEffect, useState } from 'react'
import type { PaymentStatus } from '@/api'
import { BankAccountsApi } from '@/api'
import {
  useAppDispatch,
  useAppSelector,
  useFlowReport,
  useMoneyReload,
  useNotificationIO,
  usePortfolioIO,
  useRetryAction,
} from '@/hooks'
import type { TunnelsRoutes } from '@/services'
import { waitForReload } from '@/services'
import { fetchPortfolioIO, getPortfolio } from '@/store'
import type { EndedPayment } from './paymentOutcome'
import { areFundsReady, getPaymentOutcome, isFinal } from './paymentOutcome'
import { usePaymentTracking } from './usePaymentTracking'

export const useCheckInstantPaymentStatus = ({
  id,
  portfolioId,
}: TunnelsRoutes['CheckInstantPaymentStatusScreen']) => {
  const dispatch = useAppDispatch()
  const report = useFlowReport('CheckInstantPaymentStatusScreen', { startsFlow: 'money-truelayer-payment' })
  const portfolio = useAppSelector((state) => getPortfolio(state, portfolioId))
  const trackPayment = usePaymentTracking({ id, portfolioId })
  const { reloadAfterMoney } = useMoneyReload()
  const { fetchPresetsIO } = usePortfolioIO()
  const { fetchPanelsIO } = useNotificationIO()
  const [payment, setPayment] = useState<EndedPayment>()
  const [isLeaving, setIsLeaving] = useState(false)

  const { start } = useRetryAction<PaymentStatus>({
    action: async () => {
      const { ok, data } = await BankAccountsApi.getInstantPaymentStatus(id)
      // A failed request, missing data and a status that isn't final all count as not done, so
      // none of them ends the check as an outcome.
      return ok && data && isFinal(data) ? { done: true, value: data } : { done: false }
    },
    onComplete: (status) => {
      trackPayment(status)
      setPayment(status)
      // Only an executed payment changes the money. An unknown portfolio gives no argument at all,
      // rather than undefined.
      if (status.state === 'EXECUTED') reloadAfterMoney(...(portfolio ? [portfolio.id] : []))
    },
    // Set without tracking, because trackPayment would record any state but EXECUTED as a
    // cancelled payment.
    onFailure: () => setPayment({ state: 'HUNG' }),
  })
  useEffect(() => {
    start()
  }, [])

  /** The only way out of the screen, so it waits for a slow connection only for a moment. */
  const handleContinue = async () => {
    if (portfolioId !== undefined) {
      setIsLeaving(true)
      await waitForReload(dispatch(fetchPortfolioIO({ portfolioId })))
      setIsLeaving(false)
      // Not awaited, so these loads don't hold up the report below.
      fetchPresetsIO()
      // The panels of the dashboard are loaded too: one of them may have asked for this payment.
      fetchPanelsIO()
    }
    report('next', { portfolioId, isExecuting: areFundsReady(payment) })
  }

  return { outcome: getPaymentOutcome(payment, portfolio), isLeaving, handleContinue }
}
