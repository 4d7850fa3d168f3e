export {
  getCachedPendingOrder,
  getOpenSubmit,
  getPendingOrder,
  getPendingOrders,
  getPendingOrdersRevision,
  getPortfolioPendingOrders,
  getPortfolioPendingOrdersByScope,
  getPortfolioSecurityPendingOrders,
  getSecurityPendingOrders,
} from './selectors'
export { PendingOrderActions, reducer } from './slice'
