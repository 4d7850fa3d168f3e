import type { Wrapper } from '@/api'

declare module '../routes' {
  interface TunnelsRoutes {
    /** With the portfolio whose draft "Cancel" would give up. */
    RegulatoryTypeScreen: { portfolioId?: number } | undefined
    ManageTypeScreen: undefined
    InitQuestionnaireScreen: undefined
    PortfolioCreatingScreen: undefined
    /** Builds on the portfolio if it is known, else on one of that account. */
    QuickStartCreatingScreen: { securityId: number; portfolioId?: number; regulatoryType?: Wrapper }
    ManagedPortfolioCreatedScreen: { portfolioId: number }
    ManagedPortfolioFailedScreen: { portfolioId: number }
  }

  interface FlowEvents {
    /** Only named in a start. */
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
