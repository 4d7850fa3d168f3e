import { useState } from 'react'
import type { PaymentStatus } from '@/api'
import { useAppStore } from '@/hooks'
import type { TunnelsRoutes } from '@/services'
import { AnalyticService, AppsFlyerService } from '@/services'
import { getClient, getEventId, getPortfolio, TransactionActions } from '@/store'
import { hasEverPaidIn } from '../amount/paymentLimits'

/** Records how a payment has ended; a success only once, however often its link is opened. */
export const usePaymentTracking = ({ id, portfolioId }: TunnelsRoutes['CheckInstantPaymentStatusScreen']) => {
  const { dispatch, getState } = useAppStore()
  // Read before the refresh that follows the return from the bank, which may already count this payment.
  const [isFirstPayment] = useState(() => !hasEverPaidIn(getState()))

  return ({ state, amount }: PaymentStatus) => {
    const isSuccess = state === 'EXECUTED'
    const event = isSuccess ? 'payment_success' : 'payment_cancelled'
    if (isSuccess && getEventId(getState(), event) === id) return

    const client = getClient(getState())
    AnalyticService.trackEvent(event, {
      amount,
      client_type: client.type,
      manage_type: getPortfolio(getState(), portfolioId)?.manage_type,
      payment_method: 'OPEN_BANKING',
      ...(isSuccess && { first_payment: isFirstPayment }),
    })
    AppsFlyerService.logEvent(event, {
      af_revenue: amount,
      af_currency: 'GBP',
      af_order_id: id,
      af_payment_type: 'OPEN_BANKING',
      af_transaction_status: isSuccess ? 'success' : 'cancelled',
      af_customer_user_id: client.id,
    })
    if (isSuccess) dispatch(TransactionActions.setEvent({ event, id }))
  }
}
