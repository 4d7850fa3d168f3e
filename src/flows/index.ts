export type { Offer } from './engine'
export { clearFlowReport, onOffer, runFlows } from './engine'
export { findFlow } from './findFlow'
