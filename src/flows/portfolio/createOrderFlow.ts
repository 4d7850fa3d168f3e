/*
 * Takes an order from its entry over the review to completion. A blocked order opens the
 * restriction instead, from which the pending order screens let the client see and cancel what was
 * placed.
 */
import { isOrderBlocked } from '@/store'
import { createFlow } from '../engine/createFlow'
import { open } from '../engine/steps'
import { withPortfolio } from '../engine/withPortfolio'
import { pendingOrderPart } from '../parts/pendingOrderPart'
import { completeOrder } from './completeOrder'
import { showRestriction } from './showRestriction'

/** Buying and selling, for a whole portfolio or one ETF of it. */
export const createOrderFlow = createFlow({
  name: 'portfolio-create-order',
  needs: ['pendingOrders'],
  startsMidway: true,
  ignoresRepeats: true,
  start: withPortfolio((portfolioId, { parameters: { securityId, type }, state }) => {
    // `type` here tells what is blocked, the whole portfolio or one ETF; it isn't the order's own
    // `type`, which goes to BuySellScreen.
    if (isOrderBlocked(state, portfolioId, securityId))
      return open('RestrictionScreen', { type: securityId == null ? 'PORTFOLIO' : 'SECURITY' })
    // Turns a null id into undefined, so an order for the whole portfolio has one form.
    return open('BuySellScreen', { portfolioId, securityId: securityId ?? undefined, type })
  }),
  screens: {
    ...pendingOrderPart,
    BuySellScreen: {
      FAILED: showRestriction,
      // Without an order id there is nothing to review, and the journey completes.
      other: ({ parameters: { orderId } }) =>
        orderId === undefined ? completeOrder : open('ReviewOrderScreen', { orderId }),
    },
    ReviewOrderScreen: {
      FAILED: showRestriction,
      // The notice needs a portfolio to refer to; without one the order completes even if it ends
      // AutoInvest.
      other: ({ parameters: { portfolioId, endsAutoInvest } }) =>
        portfolioId !== undefined && endsAutoInvest
          ? open('AutoInvestOffScreen', { portfolioId })
          : completeOrder,
    },
    AutoInvestOffScreen: completeOrder,
  },
})
