export { getOrderRestriction, getOrderSecurityId } from './orderErrors'
export { useBeginOrder } from './useBeginOrder'
export { useEditRestriction } from './useEditRestriction'
export { usePendingOrderIO } from './usePendingOrderIO'
