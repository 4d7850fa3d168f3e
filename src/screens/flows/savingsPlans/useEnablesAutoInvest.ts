import { useAppSelector, useKnown } from '@/hooks'
import { getFeature, getPortfolio, getPortfolioISATransfersProgress, isDIY, isISA } from '@/store'

/** A plan switches AutoInvest on, unless ETFs are still on their way into the portfolio, or may be. */
export const useEnablesAutoInvest = (portfolioId: number) => {
  const portfolio = useAppSelector((state) => getPortfolio(state, portfolioId))
  const hasProgress = useAppSelector((state) => getFeature(state, 'altus-progress-bar'))
  const transfers = useAppSelector((state) => getPortfolioISATransfersProgress(state, portfolioId))
  const mayReceive = isDIY(portfolio) && isISA(portfolio) && hasProgress
  const { status } = useKnown(mayReceive ? ['isaTransfers'] : [], { portfolioId })
  return isDIY(portfolio) && status === 'known' && transfers.length === 0
}
