import type { PendingOrder } from '@/api'
import { createAppSelector, getId, getSecondId } from '../createAppSelector'
import type { RootState } from '../types'

const getItems = (state: RootState) => state.pendingOrders.items
const getScope = (_state: RootState, _portfolioId: number, scope: PendingOrder['scope']) => scope

const hasLineFor = (securityId: number) => (order: PendingOrder) =>
  order.securities.some((line) => line.id === securityId)

/** The placed ones; an order in state "NEW" is still being reviewed. */
export const getPendingOrders = createAppSelector([getItems], (orders) =>
  orders.filter((order) => order.state !== 'NEW'),
)

export const getOrdersListedAt = (state: RootState) => state.pendingOrders.listedAt ?? 0

/** The order being reviewed. */
export const getCachedPendingOrder = (state: RootState) => state.pendingOrders.cachedPendingOrder ?? null

/**
 * An order by its id, whether placed or not. The one being reviewed may be missing in the list, when that was
 * requested before the order was drawn up.
 */
export const getPendingOrder = (state: RootState, id: number) =>
  [...getItems(state), getCachedPendingOrder(state)].find((order) => order?.id === id) ?? null

export const getPortfolioPendingOrders = createAppSelector([getPendingOrders, getId], (orders, portfolioId) =>
  orders.filter((order) => order.portfolio_id === portfolioId),
)

export const getPortfolioPendingOrdersByScope = createAppSelector(
  [getPortfolioPendingOrders, getScope],
  (orders, scope) => orders.filter((order) => order.scope === scope),
)

/** In any portfolio. */
export const getSecurityPendingOrders = createAppSelector([getPendingOrders, getId], (orders, securityId) =>
  orders.filter(hasLineFor(securityId)),
)

export const getPortfolioSecurityPendingOrders = createAppSelector(
  [getPortfolioPendingOrders, getSecondId],
  (orders, securityId) => orders.filter(hasLineFor(securityId)),
)

/**
 * Whether a new order has to wait for others. An order for one ETF only waits for those for the whole portfolio and
 * for the same ETF.
 */
export const isOrderBlocked = (state: RootState, portfolioId: number, securityId?: number | null) =>
  securityId == null
    ? getPortfolioPendingOrders(state, portfolioId).length > 0
    : getPortfolioPendingOrdersByScope(state, portfolioId, 'PORTFOLIO').length > 0 ||
      getPortfolioSecurityPendingOrders(state, portfolioId, securityId).length > 0
