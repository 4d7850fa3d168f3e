/**
 * Adds the auto-invest screens and their events to the shared maps. The empty export makes this a
 * module, without which the block below couldn't extend `../routes`.
 */
export {}

declare module '../routes' {
  interface TunnelsRoutes {
    AutoInvestOptionsScreen: { portfolioId: number }
    AutoInvestAmountScreen: { portfolioId: number }
    AutoInvestSuggestionScreen: { portfolioId: number }
    AutoInvestExplanationScreen: { portfolioId: number }
  }

  interface FlowEvents {
    AutoInvestOptionsScreen: 'back' | 'explain' | 'amount'
    AutoInvestAmountScreen: 'next' | 'cancel'
    AutoInvestSuggestionScreen: 'next'
    AutoInvestExplanationScreen: 'next'
  }
}
