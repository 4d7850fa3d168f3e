/**
 * Adds the settings screens to the shared route map. They take no parameters, except for the
 * settings of a portfolio, which need its id.
 */
export {}

declare module '../routes' {
  interface EntitiesRoutes {
    BusinessInfoScreen: undefined
    DirectorsAndShareholdersScreen: undefined
    FundingScreen: undefined
    PortfoliosScreen: undefined
    HiddenPortfoliosScreen: undefined
    AppearanceScreen: undefined
    NotificationsScreen: undefined
    FeesScreen: undefined
    PortfolioSettingsScreen: { portfolioId: number }
    ThirdPartyNotificationScreen: undefined
    DisableThirdPartyNotificationScreen: undefined
  }
}
