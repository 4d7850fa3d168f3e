import type { PayloadAction } from '@reduxjs/toolkit'
import { createSlice } from '@reduxjs/toolkit'
import type { PendingOrder } from '@/api'

interface PendingOrderState {
  items: PendingOrder[]
  /** When the platform last told of all orders, in ms since the epoch. */
  listedAt?: number
  /** The order being reviewed, not yet submitted. */
  cachedPendingOrder?: PendingOrder
}

const initialState: PendingOrderState = { items: [] }

/** Puts the order at the end of the list, in place of its old version. */
const put = (state: PendingOrderState, order: PendingOrder) => {
  state.items = [...state.items.filter(({ id }) => id !== order.id), order]
}

export const { reducer, actions: PendingOrderActions } = createSlice({
  name: 'pendingOrders',
  initialState,
  reducers: {
    setPendingOrders: (state, { payload }: PayloadAction<{ orders: PendingOrder[] }>) => {
      state.items = payload.orders
      state.listedAt = Date.now()
    },
    /** The order is also listed: its review finds it there when another one has been drawn up meanwhile. */
    cachePendingOrder: (state, { payload: { order } }: PayloadAction<{ order: PendingOrder }>) => {
      state.cachedPendingOrder = order
      put(state, order)
    },
    /** The platform has accepted the submit. */
    placePendingOrder: (state, { payload }: PayloadAction<{ orderId: number }>) => {
      const created = [...state.items, state.cachedPendingOrder].find(
        (order) => order?.id === payload.orderId,
      )
      if (created) put(state, { ...created, state: 'PLACED' })
    },
    /** The platform has accepted the cancellation, which takes all orders of the portfolio. */
    cancelPortfolioPendingOrders: (state, { payload }: PayloadAction<{ portfolioId: number }>) => {
      state.items = state.items.filter((order) => order.portfolio_id !== payload.portfolioId)
    },
  },
})
