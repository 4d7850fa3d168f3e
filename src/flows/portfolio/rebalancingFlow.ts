import { createFlow } from '../engine/createFlow'
import { open } from '../engine/steps'
import { pendingOrderPart } from '../parts/pendingOrderPart'
import { completeOrder } from './completeOrder'
import { showRestriction } from './showRestriction'

/** The review of an order that brings a portfolio back to its target weights. */
export const rebalancingFlow = createFlow({
  name: 'portfolio-rebalancing',
  ignoresRepeats: true,
  start: (journey) => {
    const { orderId } = journey.parameters
    if (journey.event === 'FAILED') return showRestriction(journey)
    return orderId === undefined ? completeOrder : open('ReviewOrderScreen', { orderId })
  },
  screens: { ...pendingOrderPart, ReviewOrderScreen: { FAILED: showRestriction, other: completeOrder } },
})
