import type { FlowTable } from '../engine/createFlow'
import { back, open, push, stay } from '../engine/steps'
import { withPortfolio } from '../engine/withPortfolio'

/** Shown while an order for the whole portfolio waits: it uses the current weights, so they can't be edited. */
const restriction = open('RestrictionScreen', { type: 'EDIT' })

/** Picking the ETFs of a DIY portfolio from the lists, up to the review of their weights. What follows that differs. */
export const securityChoicePart = {
  SecurityUniverseScreen: {
    FAILED: restriction,
    // "View our full range" under a collection.
    back: withPortfolio((portfolioId) => push('SecurityUniverseScreen', { portfolioId })),
    details: withPortfolio((portfolioId, { parameters: { securityId } }) =>
      securityId == null
        ? stay
        : push('SecurityScreen', { securityId, portfolioId, canAddToPortfolio: true }),
    ),
    other: withPortfolio((portfolioId) => push('AllocationWeightsScreen', { portfolioId })),
  },
  SecurityScreen: {
    FAILED: restriction,
    // The list lies under the ETF's page as the client has left it.
    back,
    other: withPortfolio((portfolioId, { parameters: { collectionId } }) =>
      collectionId == null
        ? open('SecurityUniverseScreen', { portfolioId })
        : push('SecurityCollectionUniverseScreen', { collectionId, portfolioId }),
    ),
  },
  AllocationWeightsScreen: withPortfolio((portfolioId) => open('DIYPortfolioReviewScreen', { portfolioId })),
  DIYPortfolioReviewScreen: { FAILED: restriction },
} satisfies FlowTable
