import { useAppSelector, useFocusFetch } from '@/hooks'
import { getPortfolio, getPortfolioTitle } from '@/store'
import { useBreakdown } from './useBreakdown'

export const usePortfolioAnalytics = ({ portfolioId }: { portfolioId: number }) => {
  const portfolio = useAppSelector((state) => getPortfolio(state, portfolioId))
  const portfolioTitle = useAppSelector((state) => getPortfolioTitle(state, portfolioId))
  const { key, load, ...breakdown } = useBreakdown({ portfolioId, isMissing: !portfolio })
  useFocusFetch(load, key)
  return { ...breakdown, portfolio, portfolioTitle }
}
