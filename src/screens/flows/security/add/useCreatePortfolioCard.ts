import { usePortfolioCreate } from '@/hooks'
import { AnalyticService } from '@/services'
import type { Destination } from './useChoice'

/** A new portfolio with the ETF. It is a General Account until the journey's end gives it its type. */
export const useCreatePortfolioCard = ({ choice, onClose }: Destination) => {
  const { getNewPortfolio } = usePortfolioCreate()

  const create = async (isWanted: () => boolean) => {
    AnalyticService.trackEvent('add_portfolio_clicked')
    const portfolio = await getNewPortfolio({ portfolioType: { manageType: 'DIY', regulatoryType: 'GIA' } })
    if (!portfolio || !isWanted()) return
    choice.addTo([], 'next', { portfolioId: portfolio.id })
    onClose()
  }

  return { handleCreatePortfolio: () => choice.runAfterWarning(create) }
}
