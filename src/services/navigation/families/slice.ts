export {}

declare module '../routes' {
  interface EntitiesRoutes {
    SecuritySliceScreen: { securityId: number; portfolioId: number }
  }
}
