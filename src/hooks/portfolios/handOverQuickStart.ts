import type { Manage } from '@/api'
import { NavigationActions } from '@/store'

/** The portfolio, still to be created, that a lump sum or a savings plan is meant for. */
export interface QuickStartTarget {
  /** An unfinished portfolio that is to be completed. */
  portfolioId?: number
  /** The one ETF of a DIY portfolio. */
  securityId?: number
  manageType?: Manage
}

/** The action that follows a finished draft. The journey that creates the portfolio saves the draft. */
export const handOverQuickStart = ({ portfolioId, securityId, manageType }: QuickStartTarget) => {
  if (manageType === 'SELF_SELECTED')
    return NavigationActions.setFlowScreenEvent({ screen: 'SelfSelectedTermsScreen', event: 'next' })
  const cancelScreen = portfolioId === undefined ? 'ETFRangeScreen' : 'DashboardScreen'
  return NavigationActions.setFlow({
    flowName: 'portfolio-edit-diy-quick-start',
    screen: 'SecurityScreen',
    parameters: { portfolioId, securityId, cancelScreen },
  })
}
