export {}

declare module '../routes' {
  interface TunnelsRoutes {
    AllocationWeightsScreen: { portfolioId: number }
    DIYPortfolioReviewScreen: { portfolioId: number }
    DIYPortfolioUpdatedScreen: { portfolioId: number }
  }

  interface FlowEvents {
    AllocationWeightsScreen: 'next' | 'cancel'
    DIYPortfolioReviewScreen: 'next' | 'cancel'
  }
}
