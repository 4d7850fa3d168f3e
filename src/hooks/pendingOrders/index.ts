export { getOrderRestriction, getOrderSecurityId } from './orderErrors'
export { useBeginOrder } from './useBeginOrder'
export { usePendingOrderIO } from './usePendingOrderIO'
