import type { Journey } from '../engine/createFlow'

/** The tab on which the opening of a portfolio began. */
export const getCancelTab = ({ parameters: { cancelScreen } }: Journey) =>
  cancelScreen === 'ETFRangeScreen' ? cancelScreen : 'DashboardScreen'
