import { createFlow } from '../engine/createFlow'
import { open } from '../engine/steps'
import { withPortfolio } from '../engine/withPortfolio'
import { pendingOrderPart } from '../parts/pendingOrderPart'

/** The placed orders of a portfolio, or of one ETF in it. */
export const showOrderFlow = createFlow({
  name: 'portfolio-show-order',
  start: withPortfolio((portfolioId, { parameters: { securityId } }) =>
    open('OrdersPlacedScreen', { portfolioId, securityId: securityId ?? undefined }),
  ),
  screens: pendingOrderPart,
})
