/** What most calls about one portfolio are given. */
export interface OfPortfolio {
  portfolioId: number
}
