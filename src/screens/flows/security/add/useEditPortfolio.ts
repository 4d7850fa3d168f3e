import { loadForPress, useDraftSecurities, usePortfolioSecuritiesIO } from '@/hooks'
import type { Destination } from './useChoice'

/** Adds the ETF to a portfolio that the client already has. */
export const useEditPortfolio = ({ portfolioId, choice, onClose }: Destination & { portfolioId: number }) => {
  const { makeDraftPortfolio } = useDraftSecurities({ portfolioId })
  const { fetchPortfolioSecuritiesIO } = usePortfolioSecuritiesIO()

  const add = async (isWanted: () => boolean) => {
    // The client doesn't come from the portfolio's page: the stored list may lack what was saved elsewhere since.
    const { error } = await loadForPress((how) => fetchPortfolioSecuritiesIO({ portfolioId }, how))
    if (error || !isWanted()) return
    choice.addTo(makeDraftPortfolio(), 'next', { portfolioId })
    onClose()
  }

  return { handleAddToPortfolio: () => choice.runIfEditable(portfolioId, add) }
}
