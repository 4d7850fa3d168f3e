import type { Wrapper } from '@/api'

declare module '../routes' {
  interface TunnelsRoutes {
    /** Given a portfolio, "Cancel" gives up the changes to its weights. */
    RegulatoryTypeScreen: { portfolioId?: number } | undefined
    ManageTypeScreen: undefined
    InitQuestionnaireScreen: undefined
    PortfolioCreatingScreen: undefined
    /** Fills the given portfolio or, without one, a new one in the given account. */
    QuickStartCreatingScreen: { securityId: number; portfolioId?: number; regulatoryType?: Wrapper }
    ManagedPortfolioCreatedScreen: { portfolioId: number }
    ManagedPortfolioFailedScreen: { portfolioId: number }
  }

  interface FlowEvents {
    /** No screen reports this: journeys are started with it, as if the dashboard had reported. */
    DashboardScreen: 'next'
    RegulatoryTypeScreen: 'next' | 'cancel'
    ManageTypeScreen: 'next' | 'cancel'
    InitQuestionnaireScreen: 'next'
    /** "cancel", here and below: the creation has failed. */
    PortfolioCreatingScreen: 'next' | 'cancel'
    QuickStartCreatingScreen: 'next' | 'cancel'
    ManagedPortfolioCreatedScreen: 'next' | 'cancel'
    /** "next" takes the questionnaire again. */
    ManagedPortfolioFailedScreen: 'next' | 'cancel'
  }
}
