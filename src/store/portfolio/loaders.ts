import { PortfolioApi } from '@/api'
import { createLoader } from '../loader'
import type { AppDispatch, RootState } from '../types'
import { getPortfoliosRevision } from './holdingSelectors'
import { PortfolioActions } from './slice'

const readRevision = (_dispatch: AppDispatch, getState: () => RootState) => getPortfoliosRevision(getState())

/** One portfolio, after something that changed its figures. */
export const fetchPortfolioIO =
  ({ portfolioId }: { portfolioId: number }) =>
  (dispatch: AppDispatch) => {
    const askedIn = dispatch(readRevision)
    const load = createLoader({
      call: () => PortfolioApi.fetchPortfolio(portfolioId),
      store: (portfolio) => PortfolioActions.setPortfolio({ portfolio, askedIn }),
    })
    return load(dispatch)
  }
