import { PortfolioApi } from '@/api'
import { createLoader } from '../loader'
import { PortfolioActions } from './slice'

/** One portfolio, after something that changed its figures. */
export const fetchPortfolioIO = ({ portfolioId }: { portfolioId: number }) =>
  createLoader({
    call: () => PortfolioApi.fetchPortfolio(portfolioId),
    store: (portfolio) => PortfolioActions.setPortfolio({ portfolio }),
  })
