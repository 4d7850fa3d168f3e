/** Names the page's data, and the page itself for its anchors. */
export const getPageKey = (portfolioId: number) => `portfolio-${portfolioId}`
