import type { RootState } from '../types'

export const getClientPanels = ({ panel }: RootState) => panel.client

/** Absent when none were loaded for the portfolio. */
export const getPortfolioPanels = ({ panel }: RootState, portfolioId: number | string) =>
  panel.portfolios[portfolioId]
