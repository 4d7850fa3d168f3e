import type { PendingOrder } from '@/api'
import { PendingOrdersApi } from '@/api'
import { createLoader } from '../loader'
import { NetworkActions } from '../network/slice'
import type { RootState } from '../types'
import { getPendingOrders } from './selectors'
import { PendingOrderActions } from './slice'

/** An order that is gone has been carried out or cancelled: its portfolio has other figures now. */
const outdateFigures = (orders: PendingOrder[], state: RootState) => {
  const portfolioIds = getPendingOrders(state)
    .filter(({ id }) => !orders.some((order) => order.id === id))
    .map(({ portfolio_id }) => portfolio_id)
  return portfolioIds.length > 0 ? [NetworkActions.setFiguresOutdated({ portfolioIds })] : []
}

export const loadPendingOrders = createLoader(() => ({
  call: PendingOrdersApi.fetchPendingOrders,
  store: (orders, getState) => [
    ...outdateFigures(orders, getState()),
    PendingOrderActions.setPendingOrders({ orders }),
  ],
}))
