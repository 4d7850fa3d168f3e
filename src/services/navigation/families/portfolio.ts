/**
 * Adds the portfolio page to the shared route map.
 */
export {}

declare module '../routes' {
  interface EntitiesRoutes {
    PortfolioScreen: {
      portfolioId: number
      needToRequestReview?: boolean
      /**
       * Plain strings: the compiler won't catch a misspelt chart or tab.
       */
      defaultDIYChart?: string
      defaultManagedTab?: string
    }
  }
}
