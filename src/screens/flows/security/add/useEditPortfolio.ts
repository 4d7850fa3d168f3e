import { useDraftSecurities } from '@/hooks'
import type { Destination } from './useChoice'

/** The ETF beside those of a portfolio that the client has. */
export const useEditPortfolio = ({ portfolioId, choice, onClose }: Destination & { portfolioId: number }) => {
  const { makeDraftPortfolio } = useDraftSecurities({ portfolioId })

  const add = async () => {
    const entries = await makeDraftPortfolio()
    if (!entries) return
    choice.addTo(entries, 'next', { portfolioId })
    onClose()
  }

  return { handleAddToPortfolio: () => choice.runIfEditable(portfolioId, add) }
}
