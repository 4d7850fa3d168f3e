import type { Portfolio } from '@/api'
import { navigate, SystemSheetService } from '@/services'
import { isCash, isDIY } from '@/store'

export const usePortfolioCard = (portfolio: Portfolio) => {
  const { id: portfolioId, weights_setup_needed } = portfolio

  const openPortfolio = () => {
    // The sheet waits until nothing moves, and so opens over the portfolio's page.
    if (weights_setup_needed) SystemSheetService.present('HoldingsChangedSheet', { portfolioId })
    navigate('Entities', 'PortfolioScreen', { portfolioId })
  }

  // Only self-managed portfolios and cash have a page.
  return { handlePressPortfolio: isDIY(portfolio) || isCash(portfolio) ? openPortfolio : undefined }
}
