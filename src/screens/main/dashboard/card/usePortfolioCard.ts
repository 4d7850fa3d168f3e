import type { Portfolio } from '@/api'
import { navigate, SystemSheetService } from '@/services'

export const usePortfolioCard = (portfolio: Portfolio) => {
  const { id: portfolioId, weights_setup_needed } = portfolio

  const handlePressPortfolio = () => {
    navigate('Entities', 'PortfolioScreen', { portfolioId })
    // The sheet waits until nothing moves, and so opens over the portfolio's page.
    if (weights_setup_needed) SystemSheetService.present('HoldingsChangedSheet', { portfolioId })
  }

  return { handlePressPortfolio }
}
