import type { StackEntry } from '@/services'
import { dashboard, portfolioPage } from '@/services'
import { resetTo } from '../engine/steps'

type JourneyScreen = Extract<StackEntry, { root: 'Tunnels' }>['screens'][number]

/** Back can't lead to the earlier steps. The portfolio's page and the dashboard wait below, as the client has left them. */
export const showAbovePortfolio = (portfolioId: number, screen: JourneyScreen) =>
  resetTo(dashboard, portfolioPage({ portfolioId }), { root: 'Tunnels', screens: [screen] })
