/**
 * Merges the yearly review's screens into the shared route and event tables. The empty export
 * makes this a module, so the block below extends '../routes' instead of declaring it.
 */
export {}

declare module '../routes' {
  interface TunnelsRoutes {
    ViewPersonalInformationScreen: undefined
    UpdatePersonalInformationScreen: undefined
    UpdateAddressScreen: undefined
    PortfolioAnswersScreen: { portfolioId: number }
    CorrectAnswersScreen: { portfolioId: number }
    RetakeQuestionnaireScreen: { portfolioId: number }
  }

  // UpdateAddressScreen has no entry, so no `FlowReport` can name it.
  interface FlowEvents {
    ViewPersonalInformationScreen: 'next' | 'confirm'
    UpdatePersonalInformationScreen: 'next' | 'details' | 'back'
    PortfolioAnswersScreen: 'next' | 'confirm'
    CorrectAnswersScreen: 'next' | 'cancel'
    RetakeQuestionnaireScreen: 'next' | 'cancel'
  }
}
