export {}

declare module '../routes' {
  interface TunnelsRoutes {
    SecurityScreen: {
      securityId: number
      /** The portfolio whose draft the footer changes. Without it the client chooses one. */
      portfolioId?: number
      /** Shows the footer, and lets the collections be opened. */
      canAddToPortfolio?: boolean
      /**
       * Opened from the outline of a shared portfolio, which shows what others see: the client's own portfolios, the
       * TER and the note on settlement are left out.
       */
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
