import type { IOResult, NewOrder, PendingOrder } from '@/api'
import { PendingOrdersApi } from '@/api'
import type { OfPortfolio } from '@/store'
import { getPendingOrder, isOrderBlocked, loadPendingOrders, PendingOrderActions } from '@/store'
import { messageError } from '../io/messageError'
import { settleAndLoad } from '../io/settleAndLoad'
import { useAppStore } from '../io/useAppStore'
import type { Load } from '../io/useIO'
import { useIO } from '../io/useIO'
import { acceptPlaced, getCancelError, getOrderError, getOrderSecurityId } from './orderErrors'
import { useOrderChanges } from './useOrderChanges'

const ordersExist = { error: { code: 'orders_exist' } }

/**
 * Orders are drawn up for a review, then submitted; the portfolio's can be cancelled until they are traded.
 *
 * Besides the platform's refusals, such as "withdrawal_exists", drawing up and submitting can end with the code
 * "orders_exist", when others must be carried out first, and with `meta.isUnsettled`, when nobody can tell yet.
 */
export const usePendingOrderIO = () => {
  const { isIO, runIO, runLoad, runOnceIO, settleIO } = useIO(messageError)
  const { getState } = useAppStore()
  const { submit, cancellation } = useOrderChanges()

  const fetchPendingOrdersIO = (load?: Load) => runLoad(loadPendingOrders, undefined, load)

  /** `settleAndLoad` for the orders. Await it at each press that a waiting order may forbid. */
  const settleOrdersIO = ({ portfolioId }: OfPortfolio) =>
    settleAndLoad([() => settleIO(submit(portfolioId)), () => settleIO(cancellation(portfolioId))], (how) =>
      runLoad(loadPendingOrders, undefined, how),
    )

  const createPendingOrderIO = async (fields: NewOrder): Promise<IOResult<PendingOrder>> => {
    const { portfolio_id: portfolioId, security_id: securityId } = fields
    const { error } = await settleOrdersIO({ portfolioId })
    if (error) return { error }
    if (isOrderBlocked(getState(), portfolioId, securityId)) return ordersExist
    return runIO(() => PendingOrdersApi.createPendingOrder(fields), {
      getError: getOrderError,
      store: (order) => PendingOrderActions.cachePendingOrder({ order }),
    })
  }

  /** Submits an order. The toast, the analytics event and the reload follow by themselves, once. */
  const submitPendingOrderIO = async (order: PendingOrder): Promise<IOResult<true>> => {
    const { id: orderId, portfolio_id: portfolioId } = order
    const { error } = await settleOrdersIO({ portfolioId })
    if (error) return { error }
    if (getPendingOrder(getState(), orderId)?.state === 'PLACED') return { result: true }
    if (isOrderBlocked(getState(), portfolioId, getOrderSecurityId(order))) return ordersExist
    return runOnceIO(() => PendingOrdersApi.submitPendingOrder(orderId).then(acceptPlaced), {
      ...submit(portfolioId),
      asked: { orderId },
      getError: getOrderError,
      pick: () => true as const,
      store: () => PendingOrderActions.placePendingOrder({ orderId }),
    })
  }

  /** All orders of the portfolio. The error's code is "blocked_cancelling" while trading runs, else "invalid". */
  const cancelPendingOrdersIO = ({ portfolioId }: OfPortfolio) =>
    runOnceIO(() => PendingOrdersApi.cancelPendingOrders(portfolioId), {
      ...cancellation(portfolioId),
      asked: null,
      // Sent without a look first: until the list could be loaded, trading might begin.
      earlier: 'isSettled',
      getError: getCancelError,
      pick: () => true as const,
      store: () => PendingOrderActions.cancelPortfolioPendingOrders({ portfolioId }),
    })

  return {
    isIO,
    fetchPendingOrdersIO,
    settleOrdersIO,
    createPendingOrderIO,
    submitPendingOrderIO,
    cancelPendingOrdersIO,
  }
}
