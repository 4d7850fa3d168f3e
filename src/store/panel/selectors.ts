import type { RootState } from '../types'

export const getClientPanels = ({ panel }: RootState) => panel.client

/** Absent when none were loaded for the portfolio. */
export const getPortfolioPanels = ({ panel }: RootState, portfolioId: number | string) =>
  panel.portfolios[portfolioId]

/** Whether the client has announced a transfer to the portfolio that hasn't arrived yet. */
export const isTransferAwaited = (state: RootState, portfolioId: number) =>
  Boolean(
    getPortfolioPanels(state, portfolioId)?.some(
      ({ action }) => action?.link === 'dashboard.portfolio.add-funds.bank-transfer',
    ),
  )
