export type { SubmitOutcome } from './useOrderSubmit'
export { usePendingOrderIO } from './usePendingOrderIO'
