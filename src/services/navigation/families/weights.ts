export {}

declare module '../routes' {
  interface TunnelsRoutes {
    SecurityScreen: {
      securityId: number
      /** Whose draft the footer edits. Without it the client chooses a portfolio. */
      portfolioId?: number
      /** Shows the footer, and lets the collections be opened. */
      canAddToPortfolio?: boolean
      /** For someone else's portfolio: without the client's own, the TER and the note on settlement. */
      isReview?: boolean
    }
    SecurityUniverseScreen: { portfolioId: number }
    SecurityCollectionUniverseScreen: { collectionId: number; portfolioId: number }
    AllocationWeightsScreen: { portfolioId: number }
    DIYPortfolioReviewScreen: { portfolioId: number }
    DIYPortfolioCreatedScreen: { portfolioId: number }
    DIYPortfolioUpdatedScreen: { portfolioId: number }
  }

  interface FlowEvents {
    SecurityScreen: 'next' | 'back' | 'details' | 'FAILED'
    /** Also reported by the list of a collection. */
    SecurityUniverseScreen: 'next' | 'back' | 'details' | 'FAILED' | 'cancel'
    AllocationWeightsScreen: 'next' | 'cancel'
    DIYPortfolioReviewScreen: 'next' | 'FAILED' | 'cancel'
    DIYPortfolioCreatedScreen: 'next' | 'cancel'
  }
}
