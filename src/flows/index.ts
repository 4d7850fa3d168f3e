export type { Offer } from './engine'
export { clearFlowReport, makeOffer, onOffer, runFlows } from './engine'
export { findFlow } from './findFlow'
