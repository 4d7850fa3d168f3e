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

/** The order being reviewed. */
export const getCachedPendingOrder = (state: RootState) => state.pendingOrders.cachedPendingOrder ?? null

/** One by its id, whether placed or not. The one being reviewed is missing in a list that was asked for before. */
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

/** Another order has to wait: for one ETF only for those of the whole portfolio and of the same ETF. */
export const isOrderBlocked = (state: RootState, portfolioId: number, securityId?: number | null) =>
  securityId == null
    ? getPortfolioPendingOrders(state, portfolioId).length > 0
    : getPortfolioPendingOrdersByScope(state, portfolioId, 'PORTFOLIO').length > 0 ||
      getPortfolioSecurityPendingOrders(state, portfolioId, securityId).length > 0
