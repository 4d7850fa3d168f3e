import { getCachedPendingOrder, getPortfolio, isOrderBlocked } from '@/store'
import { createFlow, open, withPortfolio } from '../engine'
import { pendingOrderPart } from '../parts'
import { completeOrder } from './completeOrder'

/** Buying and selling, for a whole portfolio or one ETF of it. */
export const createOrderFlow = createFlow({
  name: 'portfolio-create-order',
  startsMidway: true,
  ignoresRepeats: true,
  start: withPortfolio((portfolioId, { parameters: { securityId, type }, state }) => {
    if (isOrderBlocked(state, portfolioId, securityId))
      return open('RestrictionScreen', { type: securityId == null ? 'PORTFOLIO' : 'SECURITY' })
    return open('BuySellScreen', { portfolioId, securityId: securityId ?? undefined, type })
  }),
  screens: {
    ...pendingOrderPart,
    BuySellScreen: {
      FAILED: ({ parameters: { restrictionType = 'PORTFOLIO' } }) =>
        open('RestrictionScreen', { type: restrictionType }),
      other: (journey) =>
        journey.parameters.orderId === undefined
          ? completeOrder(journey)
          : open('ReviewOrderScreen', { orderId: journey.parameters.orderId }),
    },
    ReviewOrderScreen: (journey) => {
      const { parameters, state } = journey
      const { portfolioId } = parameters
      const hadAutoInvest =
        portfolioId !== undefined && getPortfolio(state, portfolioId)?.is_autoinvest_enabled === true
      // The platform switches AutoInvest off with a sale.
      return hadAutoInvest && getCachedPendingOrder(state)?.type === 'SELL'
        ? open('AutoInvestOffScreen', { portfolioId })
        : completeOrder(journey)
    },
    AutoInvestOffScreen: completeOrder,
  },
})
