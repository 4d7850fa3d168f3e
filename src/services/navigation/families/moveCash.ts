export {}

declare module '../routes' {
  interface EntitiesRoutes {
    MoveCashPortfolioScreen: {
      /** The portfolio from whose page the client has come. */
      currentPortfolioId: number
      action: 'move_in' | 'move_out'
      /**
       * The other portfolio. When given, the client isn't asked to choose one, and the rules on moves between
       * accounts aren't applied.
       */
      targetPortfolioId?: number
    }
  }
}
