import type { PendingOrder } from '@/api'
import { AnalyticService, isRecent, NotificationService } from '@/services'
import { loadPendingOrders } from '@/store'
import type { Change } from '../io/changeNote'
import { useIO } from '../io/useIO'
import { useMoneyReload } from '../money/useMoneyReload'

/** Milliseconds from the last moment at which orders can be cancelled until they are carried out. */
export const tradingPause = 30 * 60_000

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

  /** The result is false when the orders are gone, but may have been carried out instead. */
  const cancellation = (portfolioId: number): Change<null, boolean> => ({
    kind: 'order-cancellation',
    subject: portfolioId,
    look: async ({ sentAt }) => {
      const { result: isNoneLeft, error } = await lookAtPlaced((placed) =>
        placed.every((order) => order.portfolio_id !== portfolioId),
      )
      return error ? { error } : { result: isNoneLeft && isRecent(sentAt, tradingPause) }
    },
    onMade: () => reloadAfterMoney(portfolioId),
  })

  return { submit, cancellation }
}
