import type { IOResult, NewOrder, PendingOrder } from '@/api'
import { PendingOrdersApi } from '@/api'
import {
  getPendingOrdersRevision,
  getPortfolioPendingOrders,
  isOrderBlocked,
  PendingOrderActions,
} from '@/store'
import { messageError } from '../io/messageError'
import { useAppStore } from '../io/useAppStore'
import { useIO } from '../io/useIO'
import { getCancelError, getCreateError, isCancellingBlocked } from './orderErrors'
import { useOrderSubmit } from './useOrderSubmit'

interface OfPortfolio {
  portfolioId: number
}

/** Orders are drawn up for a review, then submitted; the portfolio's can be cancelled until they are traded. */
export const usePendingOrderIO = () => {
  const io = useIO(messageError)
  const { dispatch, getState } = useAppStore()

  const loadOrders = (showError = true) => {
    const askedIn = getPendingOrdersRevision(getState())
    return io.runIO(PendingOrdersApi.fetchPendingOrders, {
      showError,
      store: (orders) => PendingOrderActions.setPendingOrders({ orders, askedIn }),
    })
  }

  const fetchPendingOrdersIO = () => loadOrders()

  const { settleSubmitIO, submitPendingOrderIO } = useOrderSubmit(io, loadOrders)

  /**
   * Besides the platform's refusals, such as "withdrawal_exists", the error can have the codes "orders_exist",
   * when others must be carried out first, and "open_submit", when nobody can tell yet whether there are any.
   */
  const createPendingOrderIO = async (fields: NewOrder): Promise<IOResult<PendingOrder>> => {
    const { portfolio_id: portfolioId, security_id: securityId } = fields
    if (!(await settleSubmitIO({ portfolioId }))) return { error: { code: 'open_submit' } }
    if (isOrderBlocked(getState(), portfolioId, securityId)) return { error: { code: 'orders_exist' } }
    return io.runIO(() => PendingOrdersApi.createPendingOrder(fields), {
      getError: getCreateError,
      store: (order) => PendingOrderActions.cachePendingOrder({ order }),
    })
  }

  /** All orders of the portfolio. The error's code is "blocked_cancelling" while trading runs, else "invalid". */
  const cancelPendingOrdersIO = ({ portfolioId }: OfPortfolio) =>
    io.runIO(() => PendingOrdersApi.cancelPendingOrders(portfolioId), {
      getError: getCancelError,
      pick: () => true,
      store: () => PendingOrderActions.cancelPortfolioPendingOrders({ portfolioId }),
      thenReload: loadOrders,
      lookAgain: async (response) => {
        if (isCancellingBlocked(response)) return undefined
        // They may be gone: unless the list can be loaded now, the next order asks for it first.
        const [order] = getPortfolioPendingOrders(getState(), portfolioId)
        if (order) dispatch(PendingOrderActions.openSubmit({ portfolioId, orderId: order.id }))
        const { result: orders } = await loadOrders(false)
        const isLeft = ({ portfolio_id, state }: PendingOrder) =>
          portfolio_id === portfolioId && state !== 'NEW'
        return orders && !orders.some(isLeft) ? true : undefined
      },
    })

  return {
    isIO: io.isIO,
    fetchPendingOrdersIO,
    settleSubmitIO,
    createPendingOrderIO,
    submitPendingOrderIO,
    cancelPendingOrdersIO,
  }
}
