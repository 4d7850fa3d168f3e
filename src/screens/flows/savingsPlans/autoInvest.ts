import type { RootState } from '@/store'
import { getPortfolio, getPortfolioISATransfersProgress, isDIY } from '@/store'

/** A plan switches AutoInvest on, unless ETFs are still on their way into the portfolio. */
export const enablesAutoInvest = (state: RootState, portfolioId: number) =>
  isDIY(getPortfolio(state, portfolioId)) && getPortfolioISATransfersProgress(state, portfolioId).length === 0

/** What a new plan's screen says of AutoInvest, which only a self-managed portfolio has. */
export const getAutoInvestLine = (state: RootState, portfolioId: number | undefined, whenOn: string) => {
  const portfolio = getPortfolio(state, portfolioId)
  if (!portfolio || !isDIY(portfolio)) return undefined
  return portfolio.is_autoinvest_enabled
    ? whenOn
    : 'AutoInvest may be turned off when you have pending orders or incoming ISA assets'
}
