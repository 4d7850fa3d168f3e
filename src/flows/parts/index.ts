export { autoInvestPart, showAutoInvestOptions } from './autoInvestPart'
export { askForPushes, consentPart } from './consentPart'
export { pendingOrderPart } from './pendingOrderPart'
export { supportPart } from './supportPart'
