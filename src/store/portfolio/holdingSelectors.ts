import type { PortfolioSecurity, Security } from '@/api'
import { createAppSelector, getId } from '../createAppSelector'
import { getSecuritiesById } from '../securities/selectors'
import type { RootState } from '../types'
import { getDIYPortfolios } from './selectors'
import { sortHoldings } from './sorting'

/** A holding with all that is known of its ETF, which may have left the universe. */
export type DescribedPortfolioSecurity = PortfolioSecurity &
  Partial<Security> &
  Pick<Security, 'is_trading_available'>

const noHoldings: PortfolioSecurity[] = []

const getHoldings = (state: RootState) => state.portfolio.securities

/** The greatest target first. */
export const getPortfolioSecurities = createAppSelector(
  [(state: RootState, portfolioId: number) => getHoldings(state)[portfolioId] ?? noHoldings],
  sortHoldings,
)

export const getDescribedPortfolioSecurities = createAppSelector(
  [getPortfolioSecurities, getSecuritiesById],
  (holdings, securities): DescribedPortfolioSecurity[] =>
    holdings.map((holding) => ({
      is_trading_available: true,
      ...securities.get(holding.security_id),
      ...holding,
    })),
)

export const getPortfolioSecurity = (state: RootState, portfolioId: number, securityId: number) =>
  getHoldings(state)[portfolioId]?.find((holding) => holding.security_id === securityId) ?? null

/** The client's own portfolios that hold this ETF. */
export const getPortfoliosBySecurity = createAppSelector(
  [getDIYPortfolios, getHoldings, getId],
  (portfolios, holdings, securityId) =>
    portfolios.filter(({ id }) => holdings[id]?.some((holding) => holding.security_id === securityId)),
)
