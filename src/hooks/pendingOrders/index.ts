export { usePendingOrderIO } from './usePendingOrderIO'
