import { PendingOrdersApi } from '@/api'
import { createLoader } from '../loader'
import { PendingOrderActions } from './slice'

export const loadPendingOrders = createLoader(() => ({
  call: PendingOrdersApi.fetchPendingOrders,
  store: (orders) => PendingOrderActions.setPendingOrders({ orders }),
}))
