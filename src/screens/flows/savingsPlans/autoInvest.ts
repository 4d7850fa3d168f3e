import type { RootState } from '@/store'
import { getPortfolio, isDIY } from '@/store'

/** What a new plan's screen says of AutoInvest, which only a self-managed portfolio has. */
export const getAutoInvestLine = (state: RootState, portfolioId: number | undefined, whenOn: string) => {
  const portfolio = getPortfolio(state, portfolioId)
  if (!portfolio || !isDIY(portfolio)) return undefined
  return portfolio.is_autoinvest_enabled
    ? whenOn
    : 'AutoInvest may be turned off when you have pending orders or incoming ISA assets'
}
