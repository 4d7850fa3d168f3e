/*
 * Serves the analytics of one portfolio: it adds the portfolio and its title to what useBreakdown
 * returns, and counts an unknown id as missing.
 */
import { useAppSelector } from '@/hooks'
import { getPortfolio, getPortfolioTitle } from '@/store'
import { useBreakdown } from './useBreakdown'

export const usePortfolioAnalytics = ({ portfolioId }: { portfolioId: number }) => {
  const portfolio = useAppSelector((state) => getPortfolio(state, portfolioId))
  const portfolioTitle = useAppSelector((state) => getPortfolioTitle(state, portfolioId))
  return { ...useBreakdown({ portfolioId, isMissing: !portfolio }), portfolio, portfolioTitle }
}
