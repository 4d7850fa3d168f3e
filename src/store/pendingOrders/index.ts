export {
  getCachedPendingOrder,
  getPendingOrder,
  getPendingOrders,
  getPortfolioPendingOrders,
  getPortfolioPendingOrdersByScope,
  getPortfolioSecurityPendingOrders,
  getSecurityPendingOrders,
  isOrderBlocked,
} from './selectors'
export { PendingOrderActions, reducer } from './slice'
