export { pendingOrderPart } from './pendingOrderPart'
export { supportPart } from './supportPart'
