import type { PendingOrder } from '@/api'
import { PendingOrdersApi } from '@/api'
import { createLoader } from '../loader'
import { NetworkActions } from '../network/slice'
import type { RootState } from '../types'
import { getPendingOrders } from './selectors'
import { PendingOrderActions } from './slice'

/** An order that is gone has been carried out or cancelled: its portfolio has other figures now. */
const getChangedIds = (orders: PendingOrder[], state: RootState) =>
  getPendingOrders(state)
    .filter(({ id }) => !orders.some((order) => order.id === id))
    .map(({ portfolio_id }) => portfolio_id)

export const loadPendingOrders = createLoader(() => ({
  call: PendingOrdersApi.fetchPendingOrders,
  store: (orders, getState) => [
    NetworkActions.setFiguresOutdated({ portfolioIds: getChangedIds(orders, getState()) }),
    PendingOrderActions.setPendingOrders({ orders }),
  ],
}))
