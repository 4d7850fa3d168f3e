import type { RouteGroup } from '@/services'
import { AnalyticsScreen } from './AnalyticsScreen'
import { PortfolioAnalyticsScreen } from './PortfolioAnalyticsScreen'

const header = { title: 'Analytics', hasBackButton: true }

/** What the client owns through their ETFs: from the More tab, and from a portfolio's page. */
export const AnalyticsGroup = {
  AnalyticsScreen: { getComponent: () => AnalyticsScreen, header },
  PortfolioAnalyticsScreen: { getComponent: () => PortfolioAnalyticsScreen, header },
} satisfies RouteGroup<'Entities'>
