import { api } from '../client/api'
import type { Decimal, Id } from '../records/common'
import type { PendingOrder } from '../records/money'

export interface NewOrder {
  portfolio_id: Id
  type: 'BUY' | 'SELL' | 'REBALANCE'
  /** Absent for a rebalance. */
  amount?: Decimal
  /** One ETF; absent for the whole portfolio. */
  security_id?: Id
  /** The portfolio that pays for a buy. */
  cash_from?: Id
}

export const PendingOrdersApi = {
  fetchPendingOrders: () => api.list.get<PendingOrder[]>('/pending_orders/'),
  createPendingOrder: (fields: NewOrder) => api.record.post<PendingOrder>('/pending_orders/', fields),
  submitPendingOrder: (id: Id) => api.post(`/pending_orders/${id}/submit/`),
  /** All orders of the portfolio. */
  cancelPendingOrders: (portfolioId: Id) => api.post(`/pending_orders/portfolio/${portfolioId}/cancel/`),
  checkIsHoliday: () => api.maybeEmpty.get<{ is_holiday?: boolean }>('/check/is_holiday/'),
}
