import type { ApiResponse, IOResult, NewOrder, PendingOrder } from '@/api'
import { defaultErrorMessage, forgotten, isRefusal, PendingOrdersApi } from '@/api'
import { isRecent, NotificationService, session, waitForReload } from '@/services'
import type { OfPortfolio } from '@/store'
import {
  getOrdersListedAt,
  getPortfolioPendingOrders,
  isOrderBlocked,
  loadPendingOrders,
  PendingOrderActions,
} from '@/store'
import { messageError } from '../io/messageError'
import { settleAndLoad } from '../io/settleAndLoad'
import { useAppStore } from '../io/useAppStore'
import type { Load } from '../io/useIO'
import { useIO } from '../io/useIO'
import { useMoneyReload } from '../money/useMoneyReload'
import { getCancelError, getOrderError, getOrderSecurityId } from './orderErrors'
import { tradingPause, useOrderChanges } from './useOrderChanges'

const silently = { showError: false }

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
  const { reloadAfterMoney } = useMoneyReload()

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

  const isPlaced = ({ id, portfolio_id }: PendingOrder) =>
    getPortfolioPendingOrders(getState(), portfolio_id).some((placed) => placed.id === id)

  /**
   * When a connection breaks, the phone may send the same request again by itself. So a refusal may be that of the
   * second one, for which the orders tell that the first has arrived.
   */
  const sendOrder = async (order: PendingOrder): Promise<ApiResponse<unknown>> => {
    const response = await PendingOrdersApi.submitPendingOrder(order.id)
    if (!isRefusal(response)) return response
    // A late list isn't waited for: the next press looks again.
    await waitForReload(runLoad(loadPendingOrders, undefined, silently))
    return isPlaced(order) ? { ...response, ok: true, problem: undefined } : response
  }

  /** Submits an order. The toast, the analytics event and the reload follow by themselves, once. */
  const submitPendingOrderIO = async (order: PendingOrder): Promise<IOResult<true>> => {
    const { id: orderId, portfolio_id: portfolioId } = order
    const { error } = await settleOrdersIO({ portfolioId })
    if (error) return { error }
    if (isPlaced(order)) return { result: true }
    if (isOrderBlocked(getState(), portfolioId, getOrderSecurityId(order))) return ordersExist
    return runOnceIO(() => sendOrder(order), {
      ...submit(portfolioId),
      asked: { orderId },
      getError: getOrderError,
      pick: () => true as const,
      store: () => PendingOrderActions.placePendingOrder({ orderId }),
    })
  }

  /**
   * All orders of the portfolio. `orders` are those that the client has been asked about. The result is false when they
   * aren't all waiting any more: then nothing is sent, and the list tells what is left. The error's code is
   * "blocked_cancelling" while trading runs, else "invalid".
   */
  const cancelPendingOrdersIO = async ({
    portfolioId,
    orders,
  }: OfPortfolio & { orders: PendingOrder[] }): Promise<IOResult<boolean>> => {
    const isSignedOut = session.watch()
    const earlier = await settleIO(cancellation(portfolioId), silently)
    if (earlier.result) return { result: earlier.result.result }
    // The platform also accepts the cancellation of orders that it has carried out. But nobody waits for a list that
    // hangs or fails: trading might begin.
    if (!earlier.error) await waitForReload(fetchPendingOrdersIO(silently))
    if (isSignedOut()) return { error: forgotten }
    const waiting = getPortfolioPendingOrders(getState(), portfolioId).map(({ id }) => id)
    if (!orders.every(({ id }) => waiting.includes(id))) {
      reloadAfterMoney(portfolioId)
      return { result: false }
    }
    // Since the last list came, they may have been carried out.
    if (!isRecent(getOrdersListedAt(getState()), tradingPause)) {
      NotificationService.showError(defaultErrorMessage)
      return { error: { code: 'invalid' } }
    }
    return runOnceIO(() => PendingOrdersApi.cancelPendingOrders(portfolioId), {
      ...cancellation(portfolioId),
      asked: null,
      earlier: 'isSettled',
      getError: getCancelError,
      pick: () => true,
      store: () => PendingOrderActions.cancelPortfolioPendingOrders({ portfolioId }),
    })
  }

  return {
    isIO,
    fetchPendingOrdersIO,
    settleOrdersIO,
    createPendingOrderIO,
    submitPendingOrderIO,
    cancelPendingOrdersIO,
  }
}
