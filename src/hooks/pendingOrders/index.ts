export { getOrderRestriction } from './orderErrors'
export { useBeginOrder } from './useBeginOrder'
export type { SubmitOutcome } from './useOrderSubmit'
export { usePendingOrderIO } from './usePendingOrderIO'
