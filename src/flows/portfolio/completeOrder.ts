import { end, inOrder, land, withPortfolio } from '../engine'

/** After an order the client lands on the portfolio, which may then ask for a review of the app. */
export const completeOrder = withPortfolio((portfolioId) =>
  inOrder(end, land('Entities', 'PortfolioScreen', { portfolioId, needToRequestReview: true })),
)
