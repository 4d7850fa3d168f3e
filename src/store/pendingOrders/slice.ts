import type { PayloadAction } from '@reduxjs/toolkit'
import { createSlice } from '@reduxjs/toolkit'
import type { PendingOrder } from '@/api'

interface PendingOrderState {
  items: PendingOrder[]
  /** The order being reviewed, not yet submitted. */
  cachedPendingOrder?: PendingOrder
  /** Portfolio -> the revision in which its orders last changed here: placed or cancelled. */
  changedIn: Record<number, number>
}

const initialState: PendingOrderState = { items: [], changedIn: {} }

export const getRevision = ({ changedIn }: PendingOrderState) => Math.max(0, ...Object.values(changedIn))

const noteChange = (state: PendingOrderState, portfolioId: number) => {
  state.changedIn[portfolioId] = getRevision(state) + 1
}

interface Loaded {
  orders: PendingOrder[]
  /** `getPendingOrdersRevision` from before the request. */
  askedIn?: number
}

export const { reducer, actions: PendingOrderActions } = createSlice({
  name: 'pendingOrders',
  initialState,
  reducers: {
    /** Of a portfolio whose orders have changed since the list was asked for, the list knows nothing. */
    setPendingOrders: (state, { payload }: PayloadAction<Loaded>) => {
      const { orders, askedIn = getRevision(state) } = payload
      const isOutdated = (portfolioId: number) => (state.changedIn[portfolioId] ?? 0) > askedIn
      const newer = state.items.filter((order) => isOutdated(order.portfolio_id))
      const known = orders.filter((order) => !isOutdated(order.portfolio_id))
      // The list itself is kept where it can be: an unchanged answer is stored once.
      state.items = newer.length || known.length < orders.length ? [...known, ...newer] : orders
    },
    /** Listed too: whoever reviews it finds it when another one has been drawn up meanwhile. */
    cachePendingOrder: (state, { payload: { order } }: PayloadAction<{ order: PendingOrder }>) => {
      state.cachedPendingOrder = order
      state.items = [...state.items.filter(({ id }) => id !== order.id), order]
    },
    /** The platform has accepted the submit. */
    placePendingOrder: (state, { payload }: PayloadAction<{ orderId: number }>) => {
      const created = [...state.items, state.cachedPendingOrder].find(
        (order) => order?.id === payload.orderId,
      )
      if (!created) return
      const others = state.items.filter((order) => order.id !== created.id)
      state.items = [...others, { ...created, state: 'PLACED' }]
      noteChange(state, created.portfolio_id)
    },
    /** The platform has accepted the cancellation, which takes all orders of the portfolio. */
    cancelPortfolioPendingOrders: (state, { payload }: PayloadAction<{ portfolioId: number }>) => {
      state.items = state.items.filter((order) => order.portfolio_id !== payload.portfolioId)
      noteChange(state, payload.portfolioId)
    },
    reset: () => initialState,
  },
})
