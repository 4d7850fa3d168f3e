export {
  getCachedPendingOrder,
  getPendingOrder,
  getPendingOrders,
  getPendingOrdersRevision,
  getPortfolioPendingOrders,
  getPortfolioPendingOrdersByScope,
  getPortfolioSecurityPendingOrders,
  getSecurityPendingOrders,
  isOrderBlocked,
} from './selectors'
export { PendingOrderActions, reducer } from './slice'
