import type { RouteGroup } from '@/services'
import { AnalyticsScreen } from './AnalyticsScreen'
import { PortfolioAnalyticsScreen } from './PortfolioAnalyticsScreen'

const header = { title: 'Analytics', hasBackButton: true }
const needs = ['client', 'portfolios', 'presets'] as const

/** What the client owns through their ETFs: from the More tab, and from a portfolio's page. */
export const AnalyticsGroup = {
  AnalyticsScreen: { getComponent: () => AnalyticsScreen, header, needs },
  PortfolioAnalyticsScreen: { getComponent: () => PortfolioAnalyticsScreen, header, needs },
} satisfies RouteGroup<'Entities'>
