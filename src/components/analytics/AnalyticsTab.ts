import type { HoldingPress } from '../security/summary/Pane'

/** What each tab of the analytics is given. */
export interface AnalyticsTab {
  /** Absent for the whole account. */
  portfolioId?: number
  /** Grey shapes stand in for the figures. */
  isFetching: boolean
  showTarget: boolean
}

export type PressableTab = AnalyticsTab & { onHoldingPress: HoldingPress }

export const getBalanceCaption = (showTarget: boolean) => (showTarget ? 'Portfolio balance' : 'Total balance')
