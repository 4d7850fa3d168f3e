/*
 * Adds the analytics and sharing screens to the shared route map.
 */
import type { AnalyticsSummaryTabs } from '../AnalyticsSummaryTabs'

declare module '../routes' {
  interface EntitiesRoutes {
    /**
     * Without a portfolio id these parameters may be left out altogether; the next screen requires
     * one.
     */
    AnalyticsScreen: { portfolioId?: number; initialTab?: AnalyticsSummaryTabs } | undefined
    PortfolioAnalyticsScreen: { portfolioId: number; initialTab?: AnalyticsSummaryTabs }
    SharingPortfolioScreen: { portfolioId: number }
  }
}
