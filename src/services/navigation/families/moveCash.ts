export {}

declare module '../routes' {
  interface EntitiesRoutes {
    MoveCashPortfolioScreen: {
      /** The one whose page the client has come from. */
      currentPortfolioId: number
      action: 'move_in' | 'move_out'
      /** The other one, taken without a question and without a look at the two wrappers. */
      targetPortfolioId?: number
    }
  }
}
