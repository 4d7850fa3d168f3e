/*
 * Takes a DIY portfolio from its weights through the review to the updated screen. A start that
 * arrives as FAILED opens the restriction instead of the weights. The ETF list is a side step
 * here, and its ordinary answer opens the weights again.
 */
import { createFlow } from '../engine/createFlow'
import { end, inOrder, open, portfolioAlone, showAbovePortfolio } from '../engine/steps'
import { withPortfolio } from '../engine/withPortfolio'
import { pendingOrderPart } from '../parts/pendingOrderPart'
import { securityChoicePart } from '../parts/securityChoicePart'

/**
 * Serves both the cancel event and reports from screens without an entry, such as BuySellScreen,
 * so either way the client lands on the portfolio being edited.
 */
const cancel = withPortfolio((portfolioId) => inOrder(end, portfolioAlone(portfolioId)))

/** New target weights for the ETFs of a DIY portfolio. */
export const editDIYWeightsFlow = createFlow({
  name: 'portfolio-edit-diy-weights',
  start: withPortfolio((portfolioId, { event }) =>
    event === 'FAILED'
      ? open('RestrictionScreen', { type: 'EDIT' })
      : showAbovePortfolio(portfolioId, 'AllocationWeightsScreen', { portfolioId }),
  ),
  everywhere: { cancel },
  otherScreens: cancel,
  screens: {
    ...pendingOrderPart,
    ...securityChoicePart,
    SecurityUniverseScreen: {
      ...securityChoicePart.SecurityUniverseScreen,
      // In this journey the list was opened from the weights.
      other: withPortfolio((portfolioId) => open('AllocationWeightsScreen', { portfolioId })),
    },
    DIYPortfolioReviewScreen: {
      ...securityChoicePart.DIYPortfolioReviewScreen,
      other: withPortfolio((portfolioId) =>
        showAbovePortfolio(portfolioId, 'DIYPortfolioUpdatedScreen', { portfolioId }),
      ),
    },
  },
})
