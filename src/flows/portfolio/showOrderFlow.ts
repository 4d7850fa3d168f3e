import { createFlow, open, withPortfolio } from '../engine'
import { pendingOrderPart } from '../parts'

/** The placed orders of a portfolio, or of one ETF in it. */
export const showOrderFlow = createFlow({
  name: 'portfolio-show-order',
  start: withPortfolio((portfolioId, { parameters: { securityId } }) =>
    open('OrdersPlacedScreen', { portfolioId, securityId: securityId ?? undefined }),
  ),
  screens: pendingOrderPart,
})
