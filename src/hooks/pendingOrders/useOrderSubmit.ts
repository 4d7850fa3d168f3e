import type { IOResult, PendingOrder } from '@/api'
import { PendingOrdersApi } from '@/api'
import { StoreService, session } from '@/services'
import { getOpenSubmit, getPendingOrder, isOrderBlocked, PendingOrderActions } from '@/store'
import { useAppStore } from '../io/useAppStore'
import type { useIO } from '../io/useIO'
import { queueSubmit, submitsEnded } from './submitQueue'

/**
 * How `submitPendingOrderIO` ends, whatever happened on the way:
 * - placed: the platform has the order, and the store lists it.
 * - refused: it wasn't placed, and a toast has told why. The client stays and can press again.
 * - unknown: nobody can tell yet, and a toast says that something went wrong. The client stays. Pressing again,
 *   also after a restart, asks the platform first: the order is never placed twice.
 * - restricted: another order has been placed that this one must wait for. Nothing was sent; show the
 *   restriction that the client meets who begins an order then.
 */
export type SubmitOutcome = 'placed' | 'refused' | 'unknown' | 'restricted'

type LoadOrders = (showError?: boolean) => Promise<IOResult<PendingOrder[]>>

const getSecurityId = ({ scope, securities }: PendingOrder) =>
  scope === 'SECURITY' ? securities[0]?.id : undefined

export const useOrderSubmit = ({ runIO }: ReturnType<typeof useIO>, loadOrders: LoadOrders) => {
  const { dispatch, getState } = useAppStore()

  const findOrder = async (orderId: number) =>
    getPendingOrder(getState(), orderId) ?? (await loadOrders()).result?.find(({ id }) => id === orderId)

  /** Only the list tells what became of an order whose submit got no answer. */
  const isSettled = async (portfolioId: number) =>
    getOpenSubmit(getState(), portfolioId) === null || !(await loadOrders()).error

  /**
   * To be awaited before the client begins an order for the portfolio; then the listed orders decide. False when
   * nobody can tell yet whether the last one was placed: a toast has said so, and nothing opens.
   */
  const settleSubmitIO = async ({ portfolioId }: { portfolioId: number }) => {
    await submitsEnded()
    return isSettled(portfolioId)
  }

  const send = async ({ id: orderId, portfolio_id: portfolioId }: PendingOrder): Promise<SubmitOutcome> => {
    const noteOpen = () => dispatch(PendingOrderActions.openSubmit({ portfolioId, orderId }))
    let listed: PendingOrder | undefined
    // On the disk before the order leaves, since the app may be closed while it waits.
    noteOpen()
    await StoreService.links?.flush()
    const { result } = await runIO(() => PendingOrdersApi.submitPendingOrder(orderId), {
      pick: () => true,
      store: () => PendingOrderActions.placePendingOrder({ orderId }),
      thenReload: loadOrders,
      lookAgain: async () => {
        // A list that was asked for in the meantime says nothing.
        noteOpen()
        listed = (await loadOrders(false)).result?.find(({ id }) => id === orderId)
        return listed?.state === 'PLACED' || undefined
      },
    })
    if (result) return 'placed'
    return listed ? 'refused' : 'unknown'
  }

  const submit = async (orderId: number): Promise<SubmitOutcome> => {
    const order = await findOrder(orderId)
    if (!order || !(await isSettled(order.portfolio_id))) return 'unknown'
    const state = getState()
    if (getPendingOrder(state, orderId)?.state === 'PLACED') return 'placed'
    if (isOrderBlocked(state, order.portfolio_id, getSecurityId(order))) return 'restricted'
    return send(order)
  }

  const submitPendingOrderIO = ({ orderId }: { orderId: number }) => {
    const isSignedOut = session.watch()
    return queueSubmit(async () => (isSignedOut() ? 'unknown' : submit(orderId)))
  }

  return { settleSubmitIO, submitPendingOrderIO }
}
