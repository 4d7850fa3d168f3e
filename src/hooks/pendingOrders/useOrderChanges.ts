import type { PendingOrder } from '@/api'
import { AnalyticService, NotificationService } from '@/services'
import { loadPendingOrders } from '@/store'
import type { Change } from '../io/changeNote'
import { useIO } from '../io/useIO'
import { useMoneyReload } from '../money/useMoneyReload'

/**
 * The changes of a portfolio's orders that may be left without an answer, and how the list of orders tells what
 * became of them.
 */
export const useOrderChanges = () => {
  const { runLoad } = useIO()
  const { reloadAfterMoney } = useMoneyReload()

  const lookAtPlaced = async (isMade: (placed: PendingOrder[]) => boolean) => {
    const { result: orders, error } = await runLoad(loadPendingOrders, undefined, { showError: false })
    if (error) return { error }
    return { result: isMade(orders.filter(({ state }) => state !== 'NEW')) || undefined }
  }

  const submit = (portfolioId: number): Change<{ orderId: number }, true> => ({
    kind: 'order',
    subject: portfolioId,
    look: ({ asked }) => lookAtPlaced((placed) => placed.some(({ id }) => id === asked.orderId)),
    onMade: () => {
      reloadAfterMoney(portfolioId)
      AnalyticService.trackEvent('pending_orders_submitted')
      NotificationService.showSuccess('Order submitted successfully')
    },
  })

  const cancellation = (portfolioId: number): Change<null, true> => ({
    kind: 'order-cancellation',
    subject: portfolioId,
    look: () => lookAtPlaced((placed) => placed.every((order) => order.portfolio_id !== portfolioId)),
    onMade: () => reloadAfterMoney(portfolioId),
  })

  return { submit, cancellation }
}
